import type { ReactNode, Ref } from 'react';
import { Pressable } from 'react-native';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';

import { TouchArea } from './TouchArea';

export type TouchableProps = Omit<PressableProps, 'children' | 'style'> & {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The opacity while pressed. 1 means no change. */
  pressedOpacity?: number;
};

/** Cards fade only slightly when pressed, so that their text stays readable. */
export const CARD_PRESSED_OPACITY = 0.85;

/** A pressable element: a button for screen readers, with a touch area that is never too small. */
export function Touchable({
  children,
  style,
  pressedOpacity = 0.2,
  ...pressable
}: TouchableProps & { ref?: Ref<View> }) {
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
