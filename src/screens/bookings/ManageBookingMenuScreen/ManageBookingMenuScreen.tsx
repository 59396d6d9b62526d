/*
 * Lists what can be done with one booking and carries out the choice. getMenuEntries decides which
 * rows a booking gets; ROWS gives them their looks and actions their behaviour, both keyed by
 * MenuEntry. Several rows open web pages in the booking's market, while the receipt and the
 * removal stay in the app. Removal asks first, then deletes the booking from the store and shows a
 * confirmation, and a local copy keeps the menu filled until that is done.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MANAGE_BOOKING_MENU_SCREEN, useTrackScreenView } from '@/analytics';
import { useFeedbackState, WithFeedback } from '@/components/shared/FeedbackMessage';
import type { IconName } from '@/components/shared/Icon';
import { Menu } from '@/components/shared/Menu';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { BookingRemovedConfirmationScreen, ReceiptScreen } from '@/core/navigation/names';
import type { ScreenComponent, ScreenComponentProps } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getBookingChangedMessage } from '@/data/bookings/changedMessage';
import { getActiveLegsExcludingCancelled, isSubsetBooking } from '@/data/bookings/rules';
import { getBookingByPNR } from '@/data/bookings/selectors';
import { removeBooking } from '@/data/bookings/slice';
import type { StoredBooking } from '@/data/bookings/state';
import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';
import { showAlert } from '@/platform/alerts';
import { CalendarSheet, useAddToCalendar } from '@/screens/bookings/components/AddToCalendar';
import { SubsetBookingInfo } from '@/screens/bookings/components/SubsetBookingInfo';
import { useBookingPages, useCloseOnRemoval } from '@/screens/bookings/hooks';
import { getPassengerNumbers } from '@/screens/bookings/rules/bookingPages';

import { getMenuEntries } from './rules/getMenuEntries';
import type { MenuEntry } from './rules/getMenuEntries';

/**
 * The Record type makes a new MenuEntry fail to compile until it has a row here. Titles are kept
 * as keys because this object is built once, when the module loads; they are translated on
 * rendering.
 */
const ROWS: Record<MenuEntry, { title: TranslationKey; leftIcon: IconName; rightIcon?: IconName }> =
  {
    seats: { title: 'bookingSummary.links.viewSeats', leftIcon: 'seatSolid' },
    meals: { title: 'bookingSummary.links.changeMeals', leftIcon: 'mealFilled' },
    upgrade: { title: 'bookingSummary.links.upgradeJourney', leftIcon: 'upgradeFilled' },
    exchange: { title: 'bookingSummary.links.changeJourney', leftIcon: 'train2Filled' },
    cancel: { title: 'journeySummary.label.cancelJourney', leftIcon: 'cancelJourneyFilled' },
    receipt: { title: 'receipt.label.viewReceipt', leftIcon: 'receiptFilled' },
    remove: { title: 'bookingSummary.blacklist.removeFromApp', leftIcon: 'removePhoneFilled' },
    calendar: { title: 'common.label.addToCalendar', leftIcon: 'addCalendarFilled' },
    fullDetails: {
      title: 'bookingSummary.links.fullDetails',
      leftIcon: 'listFilled',
      rightIcon: 'link',
    },
  };

function ManageBookingMenu({
  pnr,
  lastName,
  searchType,
}: ScreenComponentProps<'ManageBookingMenuScreen'>) {
  const { push, pushOutcome } = useNavigation();
  const { setFeedbackState } = useFeedbackState();
  const dispatch = useAppDispatch();
  const appMarket = useAppSelector(state => state.locale.locale);
  const stored = useAppSelector(state => getBookingByPNR(state, pnr));
  // The rows stay in place while the confirmation slides over them. Then the menu closes.
  const [removed, setRemoved] = useState<StoredBooking>();
  // During a removal the store has nothing left and the copy steps in. Once the copy is cleared
  // too, useCloseOnRemoval gets undefined.
  const booking = stored ?? removed;
  useCloseOnRemoval(booking);
  // The booking's own market goes first: a be-fr booking opens be-fr pages even if the app is set
  // to uk-en.
  const market = booking?.details?.locale || appMarket;
  useTrackScreenView(MANAGE_BOOKING_MENU_SCREEN);

  const { addToCalendar, calendarSheet } = useAddToCalendar(booking, market);
  const { openBookingPage, openInBrowser } = useBookingPages({
    pnr,
    lastName,
    market,
    // Receives messages from the opened page. A type for which there is no text changes nothing
    // here.
    handlePostMessage: type => {
      const message = getBookingChangedMessage(type, pnr);
      if (message) setFeedbackState({ message });
    },
  });

  const passengers = booking?.details?.passengers ?? [];
  // An empty list, as with a booking without details, counts as several.
  const isForOne = passengers.length === 1;

  // The order matters. The copy is kept before the booking leaves the store, or the menu would
  // have nothing to show and would close too early. It is cleared after the push has finished,
  // which lets the menu close behind the confirmation.
  const remove = async () => {
    setRemoved(booking);
    dispatch(removeBooking({ pnr, searchType }));
    await pushOutcome({ name: BookingRemovedConfirmationScreen });
    setRemoved(undefined);
  };
  // Nothing is deleted before OK is pressed. Cancel has no handler, so it just dismisses the
  // question.
  const askToRemove = () =>
    showAlert(
      i18n.t('bookingSummary.blacklist.areYouSure'),
      i18n.t('bookingSummary.blacklist.description', { blankSpace: '\n\n' }),
      [
        { text: i18n.t('common.cancel'), style: 'cancel' },
        { text: i18n.t('common.offline.ok'), onPress: () => void remove() },
      ],
    );

  // An action may be undefined, and its row then gets no onPress.
  const actions: Record<MenuEntry, (() => void) | undefined> = {
    // Opens the seats for the direction that is still active, leaving cancelled trains out. If
    // there is none, no direction is passed on.
    seats: () =>
      openBookingPage('seats', { direction: getActiveLegsExcludingCancelled(booking)?.direction }),
    meals: () => openBookingPage('meals'),
    upgrade: () => openBookingPage('upgrade'),
    exchange: () => openBookingPage(isForOne ? 'exchangeForOne' : 'exchangeForSeveral'),
    // The first payment stands for the whole booking. Without payments the method is undefined.
    cancel: () =>
      openBookingPage(isForOne ? 'cancelForOne' : 'cancelForSeveral', {
        refundMethod: booking?.details?.payments?.[0]?.method,
        passengerIds: getPassengerNumbers({ passengers }),
      }),
    // A screen of the app, which gets the reference and the surname instead of the booking itself.
    receipt: () => void push({ name: ReceiptScreen, passProps: { pnr, lastName } }),
    remove: askToRemove,
    calendar: addToCalendar,
    fullDetails: openInBrowser,
  };

  return (
    <>
      <Menu
        theme="light"
        header={isSubsetBooking(booking) ? <SubsetInfoContainer /> : undefined}
        data={getMenuEntries(booking).map(entry => ({
          ...ROWS[entry],
          title: i18n.t(ROWS[entry].title),
          onPress: actions[entry],
        }))}
      />
      <CalendarSheet {...calendarSheet} />
    </>
  );
}

/**
 * Appears above the rows for a subset booking. For other bookings the menu gets no header.
 */
const SubsetInfoContainer = () => (
  <View style={styles.subsetInfo}>
    <SubsetBookingInfo
      title={i18n.t('bookingSummary.subsetBookingInfo.title')}
      description={i18n.t('bookingSummary.subsetBookingInfo.description')}
      linkCopy={i18n.t('bookingSummary.subsetBookingInfo.contactUs')}
    />
  </View>
);

/**
 * The menu has to be inside WithFeedback, as it reports a changed booking through
 * useFeedbackState.
 */
export const ManageBookingMenuScreen: ScreenComponent<'ManageBookingMenuScreen'> = WithFeedback(
  ManageBookingMenu,
  { background: Colours.Greyscale.White },
);

// Without a reference the title is just the translated text and a space, not the word undefined.
ManageBookingMenuScreen.options = ({ pnr }) => ({
  topBar: { title: { text: `${i18n.t('bookingSummary.manageBooking')} ${pnr ?? ''}` } },
});

const styles = StyleSheet.create({ subsetInfo: { padding: spaceTokens.m } });
