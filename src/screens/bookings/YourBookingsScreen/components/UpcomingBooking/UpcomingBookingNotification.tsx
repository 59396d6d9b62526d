import { View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

import { styles as S } from './UpcomingBooking.styles';

/** The notices that a card can show, the most urgent first. */
export const NOTIFICATIONS = ['DISRUPTION', 'SUBSET_BOOKING'] as const;

export type NotificationKind = (typeof NOTIFICATIONS)[number];

const countMessages = (count: number) =>
  `${count} ${i18n.t(count === 1 ? 'common.label.message' : 'common.label.messages')}`;

/**
 * Text for a split booking. During a disruption the card only shows the number, since the details
 * say more.
 */
export function UpcomingBookingNotification({
  notifications,
}: {
  notifications: readonly NotificationKind[];
}) {
  const [first] = notifications;
  if (!first) return null;
  const isSplitOnly = first === 'SUBSET_BOOKING';
  const dotColour = isSplitOnly ? Colours.Messaging.WarningOrange : Colours.Core.SecondaryRed;

  return (
    <View style={S.notificationContainer} testID="upcoming-booking-notification">
      <View style={[S.notificationDot, { backgroundColor: dotColour }]} />
      <CorvantaText variant="BodySBold" style={S.notificationText}>
        {isSplitOnly
          ? i18n.t('yourBookings.upcoming.subsetBooking')
          : countMessages(notifications.length)}
      </CorvantaText>
    </View>
  );
}
