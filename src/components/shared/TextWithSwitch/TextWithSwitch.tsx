import type { ReactNode } from 'react';

import type { TextVariant } from '@/components/shared/CorvantaText/typography';
import type { IconName } from '@/components/shared/Icon';

export type TextWithSwitchProps = {
  testID?: string;
  children?: ReactNode;
  icon?: IconName;
  title?: string;
  titleVariant?: TextVariant;
  titleColour?: string;
  onSwitch: (isOn: boolean) => void;
  active?: boolean;
  /** The switch moves only when the caller changes `active`. */
  updateBasedOnActiveParam?: boolean;
  /** The content shows whatever the switch says. */
  ignoreActiveParam?: boolean;
  disableSwitch?: boolean;
  switchAccessibilityLabel?: string;
  switchAccessibilityHint?: string;
};

export function TextWithSwitch(_props: TextWithSwitchProps) {
  return null;
}
