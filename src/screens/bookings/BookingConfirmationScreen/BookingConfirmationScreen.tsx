/*
 * Shows the outcome of a purchase and what can be done next. The hook useConfirmedBooking supplies
 * the booking: a loader covers its first try, after which either NextSteps or a short text with a
 * Done button appears. Since the details come from the store, a later try can still replace that
 * text with NextSteps while the screen is open. Reports from the seat page come back through
 * hearSeatPage, and the state they set changes both Outcome and NextSteps.
 */
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useBookingConfirmationTrackScreenView } from '@/analytics';
import { AngledEdge } from '@/components/shared/AngledEdge';
import { AnimatedCheckmark } from '@/components/shared/AnimatedCheckmark';
import { BoldI18nText } from '@/components/shared/BoldI18nText';
import { Button } from '@/components/shared/Button';
import { CorvantaError } from '@/components/shared/CorvantaError';
import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { Pictogram } from '@/components/shared/Pictogram';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { BookingDetailsScreen, TicketsScreen, YourBookingsScreen } from '@/core/navigation/names';
import { push } from '@/core/navigation/navigator';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { TAB_YOUR_BOOKINGS } from '@/core/navigation/tabs';
import { useNavigation } from '@/core/navigation/useNavigation';
import {
  DEEPLINK_NAV_TYPES,
  IN_APP_DEEPLINK_URL,
  navigateToScreen,
} from '@/core/services/deepLinks';
import { useDisableAndroidBackButton } from '@/core/services/useDisableAndroidBackButton';
import { getBookingChangedMessage } from '@/data/bookings/changedMessage';
import { SearchType } from '@/data/bookings/state';
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';
import type { PostMessageType } from '@/data/webMessages/types';
import { i18n } from '@/localisation';

import { styles } from './BookingConfirmationScreen.styles';
import { NextSteps } from './components/NextSteps';
import { useConfirmedBooking } from './useConfirmedBooking';

/**
 * The pnr and the search type aren't part of the link; openTickets passes them along separately.
 */
const TICKETS = `${IN_APP_DEEPLINK_URL}/${DEEPLINK_NAV_TYPES.push}/${TicketsScreen}`;

/**
 * Shown at the end of a purchase. There is no way back into it, so every button leads elsewhere.
 */
export const BookingConfirmationScreen: ScreenComponent<'BookingConfirmationScreen'> = ({
  pnr = '',
  lastName = '',
  email = '',
  isPaymentPending = false,
}) => {
  const { bottom } = useSafeAreaInsets();
  const { popToRoot, mergeOptions } = useNavigation();
  const { setFeedbackState } = useFeedbackState();
  const trackPurchase = useBookingConfirmationTrackScreenView();
  // Starts as false and is never set back, so the seats stay confirmed for as long as the screen
  // is mounted.
  const [areSeatsConfirmed, setAreSeatsConfirmed] = useState(false);
  const confirmed = useConfirmedBooking(pnr, lastName);
  const details = confirmed.state === 'ready' ? confirmed.details : undefined;
  useDisableAndroidBackButton();
  // Nothing is tracked while the booking is loading or has failed. If a later try brings the
  // details while the screen is open, the purchase is tracked then.
  useEffect(() => {
    if (details) void trackPurchase({ pnr, booking: { details } });
  }, [trackPurchase, pnr, details]);

  // Has to come before the check for loading: without a pnr the hook starts no request and would
  // stay at 'loading' for good. Both returns stand below all hooks, because React needs the same
  // hooks in the same order on every render.
  if (!pnr) return <CorvantaError onPress={() => void popToRoot()} />;
  // Lasts for the first try only. Once that has ended, with or without a booking, the traveller
  // gets a button to leave with, while further tries go on in the background.
  if (confirmed.state === 'loading') return <CorvantaLoader />;

  // Pushes onto the stack of the bookings tab, whichever tab the purchase was made on. The tab is
  // selected as well, or the details could open out of sight.
  const openDetails = () => {
    mergeOptions({ bottomTabs: { currentTabIndex: TAB_YOUR_BOOKINGS } });
    // First, since the purchase may have begun on that tab.
    void popToRoot();
    void push(YourBookingsScreen, {
      name: BookingDetailsScreen,
      passProps: { pnr, searchType: SearchType.UPCOMING_BOOKINGS },
    });
  };
  // Takes the same steps as openDetails, but also makes the tab bar visible and reaches its screen
  // through an in-app link instead of a direct push.
  const openTickets = () => {
    mergeOptions({ bottomTabs: { currentTabIndex: TAB_YOUR_BOOKINGS, visible: true } });
    void popToRoot();
    const tickets = { pnr, searchType: SearchType.UPCOMING_BOOKINGS };
    navigateToScreen(TICKETS, YourBookingsScreen, tickets, true);
  };
  // The two reactions are independent. A report for which getBookingChangedMessage has a text
  // shows that text, but only changeSeatsSuccess marks the seats as confirmed. A cancellation, for
  // example, leaves areSeatsConfirmed as it was.
  const hearSeatPage = (type: PostMessageType) => {
    const message = getBookingChangedMessage(type, pnr);
    if (message) setFeedbackState({ message });
    if (type === POST_MESSAGE_TYPES.changeSeatsSuccess) setAreSeatsConfirmed(true);
  };

  const done = i18n.t('bookingConfirmationScreen.CTA.done');
  // The lower half depends on the details alone. Without them the text differs by payment: a
  // pending one must not be called confirmed, so it gets the wording that points to the email.
  return (
    <ScrollView bounces={false} contentContainerStyle={styles.page}>
      <Outcome {...{ pnr, email, isPaymentPending, areSeatsConfirmed }} />
      <AngledEdge colour={Colours.Core.CoreBlue} />
      <View style={[styles.next, { paddingBottom: bottom + spaceTokens.l }]}>
        {details ? (
          <NextSteps
            pnr={pnr}
            lastName={lastName}
            details={details}
            areSeatsConfirmed={areSeatsConfirmed}
            onSeatPageReport={hearSeatPage}
            openTickets={openTickets}
            openDetails={openDetails}
          />
        ) : (
          <>
            <CorvantaText colour={Colours.Greyscale.White} textAlign="center">
              {i18n.t(
                isPaymentPending
                  ? 'bookingConfirmationScreen.label.idealEmailConfirmation'
                  : 'bookingConfirmationScreen.label.ticketingSystemOff',
              )}
            </CorvantaText>
            <Button text={done} onPressHandler={() => void popToRoot()} style={styles.wide} />
          </>
        )}
      </View>
    </ScrollView>
  );
};

type OutcomeProps = {
  pnr: string;
  email: string;
  isPaymentPending: boolean;
  areSeatsConfirmed: boolean;
};

/**
 * Confirmed seats take precedence over everything else: the icon, heading and text change, and the
 * reference and email lines disappear. Otherwise the reference is shown, followed by one line
 * about the email at most. With isPaymentPending true and an email given, only the pending line
 * appears; with it false and email '', neither does.
 */
function Outcome({ pnr, email, isPaymentPending, areSeatsConfirmed }: OutcomeProps) {
  const { top } = useSafeAreaInsets();
  const paid = isPaymentPending
    ? 'bookingConfirmationScreen.title.successBookingRecieved'
    : 'bookingConfirmationScreen.label.paymentAccepted';
  // The later entry in a style array wins, so this paddingTop replaces the one in styles.outcome
  // and adds the inset to it. The status bar is drawn over the screen, and without the inset the
  // icon would move up under it.
  return (
    <View style={[styles.outcome, { paddingTop: top + spaceTokens.xl }]}>
      <View style={styles.icon}>
        {areSeatsConfirmed ? <Pictogram icon="confirmSeatDark" /> : <AnimatedCheckmark />}
      </View>
      <CorvantaText role="heading" variant="FunctionalHeadingM" textAlign="center" margin={0}>
        {i18n.t(areSeatsConfirmed ? 'bookingConfirmationScreen.label.success' : paid)}
      </CorvantaText>
      {areSeatsConfirmed ? (
        <CorvantaText variant="BodyLBold" textAlign="center">
          {i18n.t('bookingConfirmationScreen.label.seatsConfirmed')}
        </CorvantaText>
      ) : (
        <>
          <CorvantaText textAlign="center">
            {i18n.t('bookingConfirmationScreen.label.booking')}{' '}
            <CorvantaText variant="BodyXLBold" style={styles.reference}>
              {pnr}
            </CorvantaText>
          </CorvantaText>
          {isPaymentPending && (
            <CorvantaText textAlign="center">
              {i18n.t('bookingConfirmationScreen.label.idealEmailSent')}
            </CorvantaText>
          )}
          {email !== '' && !isPaymentPending && (
            <BoldI18nText
              id="bookingConfirmationScreen.label.confirmationSent"
              stringVars={{ emailAddress: email }}
              textAlign="center"
              style={styles.wide}
            />
          )}
        </>
      )}
    </View>
  );
}

// Closes the swipe back, as useDisableAndroidBackButton does for the Android button.
BookingConfirmationScreen.options = () => ({
  popGesture: false,
  statusBar: { drawBehind: true, style: 'dark' },
  topBar: {
    visible: false,
    drawBehind: true,
    background: 'transparent',
    backButton: { visible: false },
    leftButtons: [],
  },
  bottomTabs: { visible: false, drawBehind: true },
});
