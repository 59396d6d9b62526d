/*
 * Confirms that a booking was removed and offers two ways on: to the list of bookings, or to the
 * tab for booking a journey. The ways back to the removed booking are switched off, partly by a
 * hook and partly by the options at the end. The screen pops itself once it has disappeared, so a
 * button that merely changes the tab also gets rid of it.
 */
import { BOOKING_REMOVED_SCREEN, useTrackScreenView } from '@/analytics';
import { Button } from '@/components/shared/Button';
import { YourBookingsScreen } from '@/core/navigation/names';
import { popToRoot as closeAllAbove } from '@/core/navigation/navigator';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { TAB_BOOK, TAB_YOUR_BOOKINGS } from '@/core/navigation/tabs';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useDidDisappear } from '@/core/navigation/visibility';
import { useDisableAndroidBackButton } from '@/core/services/useDisableAndroidBackButton';
import { i18n } from '@/localisation';
import { Confirmation } from '@/screens/bookings/components/Confirmation';

export const BookingRemovedConfirmationScreen: ScreenComponent<
  'BookingRemovedConfirmationScreen'
> = () => {
  const { pop, popToRoot, mergeOptions } = useNavigation();
  useTrackScreenView(BOOKING_REMOVED_SCREEN);
  useDisableAndroidBackButton();

  // Nobody returns to it. What a notification opens above it stays.
  useDidDisappear(() => void pop());

  // Shows the tab of the list, then clears the stack of this screen and the one of the list.
  // Without the last step, a screen left open above the list would be what the traveller sees.
  const openList = () => {
    mergeOptions({ bottomTabs: { currentTabIndex: TAB_YOUR_BOOKINGS } });
    void popToRoot();
    // Maybe on another tab than the booking was.
    void closeAllAbove(YourBookingsScreen);
  };

  const viewBookings = i18n.t('bookingSummary.blacklist.viewBookings');
  // Its button leaves the closing to useDidDisappear, since changing the tab takes this screen out
  // of sight.
  const bookJourney = i18n.t('bookingSummary.blacklist.bookJourney');
  return (
    <Confirmation
      heading={i18n.t('bookingSummary.blacklist.confirmation.title')}
      text={i18n.t('bookingSummary.blacklist.confirmation.description')}
    >
      <Button
        text={viewBookings}
        accessibilityLabel={viewBookings}
        testId="view-bookings"
        onPressHandler={openList}
      />
      <Button
        text={bookJourney}
        accessibilityLabel={bookJourney}
        variant="secondary"
        testId="book-journey"
        onPressHandler={() => mergeOptions({ bottomTabs: { currentTabIndex: TAB_BOOK } })}
      />
    </Confirmation>
  );
};

// These options close the swipe and the top bar as ways back, and useDisableAndroidBackButton
// closes the Android button. Change them together, or one way back stays open.
BookingRemovedConfirmationScreen.options = () => ({
  popGesture: false,
  statusBar: { drawBehind: true, style: 'dark' },
  topBar: { visible: false, backButton: { visible: false } },
});
