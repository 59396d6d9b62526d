import { Animated } from 'react-native';

/** Fades an element in within a second. */
export function fadeIn(strength: Animated.Value) {
  strength.setValue(0);
  return Animated.timing(strength, { toValue: 1, duration: 1000, useNativeDriver: true });
}
