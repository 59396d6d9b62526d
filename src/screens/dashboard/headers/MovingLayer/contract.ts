import type { ReactNode } from 'react';
import type { Animated, StyleProp, ViewStyle } from 'react-native';

/** The scroll view that the layers follow. Browsers find it by its id. */
export const PAGE_ID = 'homePage';

/** Follows the scroll offset from one value to another, and stays there before and after. */
export type Ramp = {
  inputRange: [from: number, to: number];
  outputRange: [from: number, to: number];
};

/**
 * A part of the header that changes as the page scrolls, always in the way it was first given. Once it
 * has faded out, it can't be pressed.
 */
export type MovingLayerProps = {
  scrollY: Animated.Value;
  opacity?: Ramp;
  translateY?: Ramp;
  scaleX?: Ramp;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};
