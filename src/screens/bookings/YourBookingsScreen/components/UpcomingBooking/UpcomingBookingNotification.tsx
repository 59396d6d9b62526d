/*
 * Words and draws the small notice on the picture of an upcoming booking. One function makes the
 * text for both the notice and the card's spoken hint. It expects the kinds in the order of the
 * constant list.
 */
import { View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

import { styles as S } from './UpcomingBooking.styles';

/** The notices that a card can show, the most urgent first. */
export const NOTIFICATIONS = ['DISRUPTION', 'SUBSET_BOOKING'] as const;

export type NotificationKind = (typeof NOTIFICATIONS)[number];

/**
 * Text for a split booking. During a disruption the card only shows the number, since the details
 * say more.
 */
export function describeNotifications(notifications: readonly NotificationKind[]): string {
  const count = notifications.length;
  if (count === 0) return '';
  // If this kind stands first, there is no disruption before it, so the full text can be shown.
  if (notifications[0] === 'SUBSET_BOOKING') return i18n.t('yourBookings.upcoming.subsetBooking');
  // A disruption alone gives "1 message", and with a split booking "2 messages".
  return `${count} ${i18n.t(count === 1 ? 'common.label.message' : 'common.label.messages')}`;
}

type UpcomingBookingNotificationProps = {
  notifications: readonly NotificationKind[];
  textId: string;
};

export function UpcomingBookingNotification({
  notifications,
  textId,
}: UpcomingBookingNotificationProps) {
  const [first] = notifications;
  // The caller gets an empty text for the same list and so leaves `textId` out of its hint.
  if (!first) return null;
  // Orange is for a split booking alone. With a disruption the dot is red.
  const isSplitOnly = first === 'SUBSET_BOOKING';
  const dotColour = isSplitOnly ? Colours.Messaging.WarningOrange : Colours.Core.SecondaryRed;

  return (
    <View style={S.notificationContainer} testID="upcoming-booking-notification">
      <View style={[S.notificationDot, { backgroundColor: dotColour }]} />
      <CorvantaText id={textId} variant="BodySBold" style={S.notificationText}>
        {describeNotifications(notifications)}
      </CorvantaText>
    </View>
  );
}
