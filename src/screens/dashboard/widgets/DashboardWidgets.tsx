/*
 * Lays out the dashboard's tiles in a fixed order. The notices about disruption, travel
 * information and loyalty are switched on or off here, while tiles such as the menu, the taxi or
 * the luggage check their own conditions and render nothing if these fail. The travel state and
 * the latest booking come from the caller, but the disrupted booking is read from the store.
 */
import { BookingDetailsScreen, YourBookingsScreen } from '@/core/navigation/names';
import { TAB_YOUR_BOOKINGS } from '@/core/navigation/tabs';
import { useNavigation } from '@/core/navigation/useNavigation';
import {
  DEEPLINK_NAV_TYPES,
  IN_APP_DEEPLINK_URL,
  navigateToScreen,
} from '@/core/services/deepLinks';
import { useAppSelector } from '@/core/store/hooks';
import { getActiveLegsExcludingCancelled, isAmsRotLeg } from '@/data/bookings/rules';
import { getLatestDisruptedBooking } from '@/data/bookings/selectors';
import { SearchType } from '@/data/bookings/state';
import type { BookingRow } from '@/data/bookings/state';
import { DisruptionsWidget } from '@/screens/bookings/components/DisruptionsWidget';
import { SubsetBookingsWidget } from '@/screens/bookings/components/SubsetBookingsWidget';
import { TravelInfoWidget } from '@/screens/bookings/components/TravelInfo';
import { Widgets } from '@/screens/dashboard/components/Widget/Widget';
import type { TravelState } from '@/screens/dashboard/rules/travelState';

import { DigitalCardWidget } from './DigitalCardWidget';
import {
  AttractionsWidget,
  FoodMenuWidget,
  LuggageWidget,
  TaxiWidget,
  TessarineMagazineWidget,
} from './PartnerWidgets';
import {
  LowestFareFinderWidget,
  LoyaltyUnavailableNotification,
  SpecialOfferWidget,
} from './PromotionalWidgets';

type DashboardWidgetsProps = {
  travelState: TravelState;
  /**
   * May be null. The tiles still receive it and deal with a missing trip themselves.
   */
  latestBooking: BookingRow | null;
  shouldShowLoyaltyUnavailableNotification?: boolean;
};

/**
 * An address inside the app: its base, the push navigation type and the screen name, joined by
 * slashes.
 */
const BOOKING_DETAILS = `${IN_APP_DEEPLINK_URL}/${DEEPLINK_NAV_TYPES.push}/${BookingDetailsScreen}`;

/** First what the next trip needs, then offers of the operator and its partners. */
export function DashboardWidgets({
  travelState,
  latestBooking,
  shouldShowLoyaltyUnavailableNotification = false,
}: DashboardWidgetsProps) {
  const { mergeOptions, popToRoot } = useNavigation();
  // Selected separately from latestBooking, so the two can differ. The disruption tile therefore
  // takes its details, surname and pnr from this one.
  const disrupted = useAppSelector(state => getLatestDisruptedBooking(state));
  // Without a booking or active legs this is an empty list, so the check and the tile below get an
  // array in each case.
  const activeLegs = getActiveLegsExcludingCancelled(latestBooking)?.legs ?? [];
  const trip = { travelState, latestBooking };

  // Selects the bookings tab, sends the current stack back to its root, and then opens the
  // booking's details by deep link, with the disruption type among its values. popToRoot isn't
  // awaited, so the link is started without waiting for it to finish.
  const openDisruption = (pnr: string, disruptionType: string) => {
    mergeOptions({ bottomTabs: { currentTabIndex: TAB_YOUR_BOOKINGS } });
    void popToRoot();
    const booking = { searchType: SearchType.UPCOMING_BOOKINGS, pnr, disruptionType };
    navigateToScreen(BOOKING_DETAILS, YourBookingsScreen, booking, true);
  };

  return (
    <Widgets>
      <SubsetBookingsWidget />
      {disrupted && (
        <DisruptionsWidget
          booking={disrupted.details}
          surname={disrupted.lastName}
          withMargin
          showOptions={false}
          onPress={reason => openDisruption(disrupted.pnr, reason)}
        />
      )}
      {isAmsRotLeg(activeLegs) && <TravelInfoWidget legs={activeLegs} withMargin />}
      <DigitalCardWidget travelState={travelState} />
      <SpecialOfferWidget />
      {shouldShowLoyaltyUnavailableNotification && <LoyaltyUnavailableNotification />}
      <FoodMenuWidget {...trip} />
      <LowestFareFinderWidget />
      <AttractionsWidget {...trip} />
      <LuggageWidget {...trip} />
      <TaxiWidget travelState={travelState} />
      <TessarineMagazineWidget />
    </Widgets>
  );
}
