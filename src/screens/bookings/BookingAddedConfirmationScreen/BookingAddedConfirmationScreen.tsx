/*
 * Tells the traveller that a booking has been added and offers a single button that leads on. With
 * a pnr, the press selects the bookings tab, empties the current stack and then follows an in-app
 * link to the details. Without one, the same press ends at the bookings tab, and the button's
 * label says so.
 */
import { BOOKING_ADDED_SCREEN, useTrackScreenView } from '@/analytics';
import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { BookingDetailsScreen, YourBookingsScreen } from '@/core/navigation/names';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { TAB_YOUR_BOOKINGS } from '@/core/navigation/tabs';
import { useNavigation } from '@/core/navigation/useNavigation';
import {
  DEEPLINK_NAV_TYPES,
  IN_APP_DEEPLINK_URL,
  navigateToScreen,
} from '@/core/services/deepLinks';
import { useDisableAndroidBackButton } from '@/core/services/useDisableAndroidBackButton';
import { SearchType } from '@/data/bookings/state';
import { i18n } from '@/localisation';
import { Confirmation } from '@/screens/bookings/components/Confirmation';

/**
 * Names only the kind of move and the target screen; the booking itself is handed to
 * navigateToScreen as a separate argument.
 */
const BOOKING_DETAILS = `${IN_APP_DEEPLINK_URL}/${DEEPLINK_NAV_TYPES.push}/${BookingDetailsScreen}`;

export const BookingAddedConfirmationScreen: ScreenComponent<'BookingAddedConfirmationScreen'> = ({
  pnr,
}) => {
  const { popToRoot, mergeOptions } = useNavigation();
  useTrackScreenView(BOOKING_ADDED_SCREEN);
  useDisableAndroidBackButton();

  // The tab is switched and the stack emptied before the pnr is checked, so a press closes this
  // screen in both cases. A missing pnr only skips the last step, the link to the details.
  const openBooking = () => {
    mergeOptions({ bottomTabs: { currentTabIndex: TAB_YOUR_BOOKINGS } });
    void popToRoot();
    if (!pnr) return;
    const booking = { searchType: SearchType.UPCOMING_BOOKINGS, pnr };
    navigateToScreen(BOOKING_DETAILS, YourBookingsScreen, booking, true);
  };

  // A link may open the page without saying which booking it is about.
  const viewBooking = pnr
    ? i18n.t('bookingConfirmationScreen.label.ViewBooking')
    : i18n.t('bookingSummary.blacklist.viewBookings');
  return (
    <Confirmation
      heading={i18n.t('bookingConfirmationScreen.label.bookingAdded')}
      text={
        pnr && (
          <>
            {i18n.t('common.label.booking')} <CorvantaText variant="BodyLBold">{pnr}</CorvantaText>
          </>
        )
      }
    >
      <Button
        text={viewBooking}
        accessibilityLabel={viewBooking}
        testId="view-booking"
        onPressHandler={openBooking}
      />
    </Confirmation>
  );
};

// With the swipe back switched off here, the Android back button disabled by the hook and the top
// bar hidden, the button is what leads off this screen.
BookingAddedConfirmationScreen.options = () => ({
  popGesture: false,
  statusBar: { drawBehind: true, style: 'dark' },
  topBar: { visible: false, backButton: { visible: false } },
  bottomTabs: { visible: false },
});
