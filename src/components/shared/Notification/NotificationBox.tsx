import type { ReactNode } from 'react';

export type NotificationVariant = 'warning' | 'info' | 'success' | 'error';

export type NotificationBoxProps = {
  variant: NotificationVariant;
  children?: ReactNode;
  testID?: string;
};

export function NotificationBox({ children }: NotificationBoxProps) {
  return <>{children}</>;
}
