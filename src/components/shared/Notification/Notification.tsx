import type { ReactNode } from 'react';

import type { TextVariant } from '@/components/shared/CorvantaText/typography';
import type { IconName } from '@/components/shared/Icon';

import type { NotificationVariant } from './NotificationBox';

export type NotificationProps = {
  variant: NotificationVariant;
  title?: string;
  titleVariant?: TextVariant;
  children?: ReactNode;
  notificationIcon?: IconName;
  hideNotificationIcon?: boolean;
  iconHeight?: number;
  /** The action is drawn only with its icon. */
  action?: () => void;
  actionIcon?: IconName;
  actionAccessibilityLabel?: string;
  actionAccessibilityHint?: string;
  hideDivider?: boolean;
  fadeIn?: boolean;
  testID?: string;
};

export function Notification({ children }: NotificationProps) {
  return <>{children}</>;
}
