/*
 * Shows one notification box for each listed variant, with its text as the child.
 */
import { CorvantaText } from '@/components/shared/CorvantaText';
import { NotificationBox } from '@/components/shared/Notification';
import type { NotificationVariant } from '@/components/shared/Notification';

/**
 * The variant doubles as the React key below, so each may occur only once in this list.
 */
const samples: [NotificationVariant, string][] = [
  ['info', 'Info NotificationBox'],
  ['warning', 'Warning NotificationBox'],
  ['error', 'Error NotificationBox'],
];

export const RebrandNotificationBox = () =>
  samples.map(([variant, text]) => (
    <NotificationBox key={variant} variant={variant}>
      <CorvantaText variant="BodyMCollapsed">{text}</CorvantaText>
    </NotificationBox>
  ));
