import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { TouchArea } from './TouchArea';

export type TouchableProps = Omit<PressableProps, 'children' | 'style'> & {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** How far it fades under the finger; 1 keeps it as it is. */
  pressedOpacity?: number;
};

/** A card answers the finger, and what it says stays readable. */
export const CARD_PRESSED_OPACITY = 0.85;

/** Anything that can be pressed: a button to screen readers, and never too small for a finger. */
export function Touchable({ children, style, pressedOpacity = 0.2, ...pressable }: TouchableProps) {
  return (
    <Pressable
      role="button"
      {...pressable}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
    >
      <TouchArea />
      {children}
    </Pressable>
  );
}
