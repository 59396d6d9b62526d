import { Animated } from 'react-native';

/** Brings a piece from nothing to its full strength within a second. */
export function fadeIn(strength: Animated.Value) {
  strength.setValue(0);
  return Animated.timing(strength, { toValue: 1, duration: 1000, useNativeDriver: true });
}
