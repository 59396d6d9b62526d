import type { Animated } from 'react-native';

export type Position = Animated.Value | Animated.AnimatedAddition<number>;

/** Follows the scroll position, and stays constant beyond the given points. */
export const follow = <Output extends string | number>(
  position: Position,
  inputRange: number[],
  outputRange: Output[],
) =>
  position.interpolate({
    inputRange,
    outputRange: outputRange as number[] | string[],
    extrapolate: 'clamp',
  });
