/*
 * Fades its children in from invisible to opaque, once, when it is mounted.
 */
import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

type FadeInViewProps = {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
  /** In milliseconds. Later changes have no effect. */
  duration?: number;
};

export function FadeInView({ style, children, duration = 500 }: FadeInViewProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  // Keeps the value of the first render. With the prop itself as a dependency, a new duration
  // would start the animation again.
  const [firstDuration] = useState(duration);

  useEffect(() => {
    Animated.timing(opacity, {
      toValue: 1,
      duration: firstDuration,
      useNativeDriver: true,
    }).start();
  }, [opacity, firstDuration]);

  // Comes last, so an opacity in the caller's style can't override the animated one.
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
