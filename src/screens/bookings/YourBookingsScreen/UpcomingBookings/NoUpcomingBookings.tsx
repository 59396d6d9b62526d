/*
 * Draws the page for somebody without upcoming bookings. It decides nothing but what depends on
 * isLoggedIn: members can pull to refresh, guests get a link to log in instead. What the buttons,
 * the link and the pull do is left to the callbacks of the caller.
 */
import { PullToRefresh } from '@/components/legacy/PullToRefresh';
import { ArrowLink } from '@/components/shared/ArrowLink';
import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Pictogram } from '@/components/shared/Pictogram';
import { Colours } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

import { OrDivider } from '../components/OrDivider';
import { listStyles as S } from '../listStyles';

export type NoUpcomingBookingsProps = {
  /**
   * Counts as false when it is left out, which shows the login link and turns the refresh off.
   */
  isLoggedIn?: boolean;
  /**
   * Reached only through the link that members don't see.
   */
  onLoginPress: () => void;
  onBookingReferencePress: () => void;
  onBookJourneyPress: () => void;
  /**
   * Comes from the caller, so the indicator stays until the load itself has ended, not just the
   * gesture.
   */
  isRefreshing: boolean;
  /** Disabled for guests, who have no account to reload. */
  handleRefresh: () => void;
};

export function NoUpcomingBookings({
  isLoggedIn = false,
  onLoginPress,
  onBookingReferencePress,
  onBookJourneyPress,
  isRefreshing,
  handleRefresh,
}: NoUpcomingBookingsProps) {
  // The same text is shown and read aloud. The button for booking a journey has a label of its own
  // instead.
  const enterReference = i18n.t('dashboardScreen.CTA.retrieveBooking');

  return (
    <PullToRefresh
      enabled={isLoggedIn}
      alwaysBounceVertical={isLoggedIn}
      refreshing={isRefreshing}
      onRefresh={handleRefresh}
      title={i18n.t('rttiScreen.label.updating')}
      titleColor={Colours.Core.CoreNavy}
      tintColor={Colours.Core.CoreNavy}
      contentContainerStyles={S.emptyState}
    >
      <Pictogram icon="ticketDark" size={64} />
      <CorvantaText variant="BodyLBold" textAlign="center">
        {i18n.t('bookingScreenVireo.text.seeBooking')}
      </CorvantaText>
      <Button
        variant={ButtonTypes.SECONDARY}
        text={enterReference}
        accessibilityLabel={enterReference}
        testId="booking-ref"
        onPressHandler={onBookingReferencePress}
        style={S.wide}
      />
      {!isLoggedIn && (
        <ArrowLink testId="login-link" onPress={onLoginPress}>
          {i18n.t('bookingScreen.link.loginToSeeBookings')}
        </ArrowLink>
      )}
      <OrDivider />
      <Button
        text={i18n.t('dashboardScreen.CTA.bookJourney')}
        accessibilityLabel={i18n.t('bookingScreenVireo.text.bookJourney')}
        testId="book-journey"
        onPressHandler={onBookJourneyPress}
        style={S.wide}
      />
    </PullToRefresh>
  );
}
