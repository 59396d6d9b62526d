/*
 * Picks the next subset booking from the store and stacks up to three notices for it: missing
 * passenger information, the journey itself, and a disruption. The journey and the disruption open
 * the booking details directly. The first notice opens the passenger form, which gets the same
 * function as its way onwards. Without a booking that has passengers and active legs, nothing is
 * drawn.
 */
import { Pressable, View } from 'react-native';

import { Notification } from '@/components/shared/Notification';
import { BookingDetailsScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { showAdvancePassengerInformationModal } from '@/core/screens/modals';
import { useAppSelector } from '@/core/store/hooks';
import { countRequiredTravelDocs, getActiveLegs, hasDisruptions } from '@/data/bookings/rules';
import type { TravelDocsCount } from '@/data/bookings/rules';
import { getNextSubsetBooking } from '@/data/bookings/selectors';
import { SearchType } from '@/data/bookings/state';
import { i18n } from '@/localisation';
import { SubsetBookingInfo } from '@/screens/bookings/components/SubsetBookingInfo';
import { getOriginDestinationMessageProps } from '@/screens/bookings/rules/originDestinationMessage';

import { styles as S } from './SubsetBookingsWidget.styles';
import { SubsetDisruptionsWidget } from './SubsetDisruptionsWidget';

/** The next trip whose passengers travel separately. The dashboard's header doesn't show these. */
export function SubsetBookingsWidget() {
  const { push } = useNavigation();
  const booking = useAppSelector(state => getNextSubsetBooking(state));
  const stations = useAppSelector(state => state.stationDataVireo.stations);
  const activeLegs = getActiveLegs(booking);
  // Has to come after the hooks, which must run on each render. getActiveLegs is called before it
  // and copes with there being no booking.
  if (!booking?.details?.passengers || !activeLegs) return null;

  const { pnr, details } = booking;
  // Falsy if nothing is missing, which leaves out the first notice.
  const missing = countRequiredTravelDocs(details);
  const { originLabel, destinationLabel } = getOriginDestinationMessageProps({
    activeLegs,
    stations,
  });
  // Serves as the fallback for the title: if a station has no label, the name stored in the first
  // active leg is used, and an empty text if that is absent too. The disruption notice has no such
  // fallback and is left out unless both labels exist.
  const [leg] = activeLegs.legs;

  const openBooking = () =>
    void push({
      name: BookingDetailsScreen,
      passProps: { pnr, searchType: SearchType.UPCOMING_BOOKINGS },
    });
  // useViewBookingCta is always true here, since the selector yields subset bookings, and
  // openBooking is where the form continues.
  const openPassengerInformation = () =>
    void showAdvancePassengerInformationModal(
      { pnr, onCtaClick: openBooking, useViewBookingCta: true },
      details,
    );

  return (
    <View testID="subset-widget-container" style={S.subsetWidgetContainer}>
      {missing && <MissingInformation missing={missing} onPress={openPassengerInformation} />}
      <SubsetBookingInfo
        title={i18n.t('dashboard.label.subset.header', {
          origin: originLabel ?? leg?.origin?.name ?? '',
          destination: destinationLabel ?? leg?.destination?.name ?? '',
        })}
        description={i18n.t('dashboard.label.subset.description', { bookingId: pnr })}
        onPress={openBooking}
      />
      {hasDisruptions(details) && originLabel && destinationLabel && (
        <SubsetDisruptionsWidget
          details={details}
          origin={originLabel}
          destination={destinationLabel}
          onPress={openBooking}
        />
      )}
    </View>
  );
}

/**
 * With 1 of 3 not captured, the title shows the count; with 2 of 2, it explains the access to
 * tickets instead.
 */
type MissingInformationProps = { missing: TravelDocsCount; onPress: () => void };

/** The whole widget can be pressed, but keyboards and screen readers use the button in it. */
const MissingInformation = ({
  missing: { notCaptured, passengers },
  onPress,
}: MissingInformationProps) => (
  <Pressable
    testID="subset-personal-formation-action"
    accessible={false}
    focusable={false}
    onPress={onPress}
  >
    <View testID="subset-personal-information-widget-container">
      <Notification
        variant="error"
        title={
          notCaptured === passengers
            ? i18n.t('advancePassengerInformationWidget.access')
            : i18n.t('passengerInformationBannerIncomplete.title', {
                complete: notCaptured,
                total: passengers,
              })
        }
        titleVariant="BodyLBold"
        iconHeight={20}
        action={onPress}
        actionIcon="chevronRight"
        actionAccessibilityLabel={i18n.t('passengerInformationBannerIncomplete.button')}
      />
    </View>
  </Pressable>
);
