/*
 * Holds a switch's props and styles for phones, under the same three keys as the web variant that
 * browsers get instead.
 */
import type { SwitchProps, ViewStyle } from 'react-native';

import { Colours } from '@/components/shared/tokens';
import { isIOS } from '@/config/device';

type PlatformLook = { props: SwitchProps; style: ViewStyle; disabled: ViewStyle };

export const platformLook: PlatformLook = {
  props: { ios_backgroundColor: Colours.Greyscale.SteelGrey },
  style: {},
  /** An iPhone fades its switch by itself. */
  disabled: { opacity: isIOS ? 1 : 0.5 },
};
