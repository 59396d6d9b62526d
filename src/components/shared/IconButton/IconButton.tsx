import type { IconName } from '@/components/shared/Icon';

export type IconButtonProps = {
  onPress?: () => void;
  icon: IconName;
  iconSize?: number;
  color?: string;
  /** Greys the icon; a press still reaches the owner, who explains what isn't possible. */
  disabled?: boolean;
  inActive?: boolean;
  testId?: string;
  accessibilityLabel?: string;
};

export function IconButton(_props: IconButtonProps) {
  return null;
}
