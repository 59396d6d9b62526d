import type { ReactNode } from 'react';

import type { IconName } from '@/components/shared/Icon';

export type TrainDisruptionProps = {
  title?: string;
  subTitle?: ReactNode;
  children?: ReactNode;
  variant?: 'error' | 'info' | 'warning';
  onPress?: () => void;
  arrowType?: IconName;
  isCollapsed?: boolean;
  /** A press folds and opens the content. */
  showOptions?: boolean;
  testID?: string;
};

export function TrainDisruption({ children }: TrainDisruptionProps) {
  return <>{children}</>;
}
