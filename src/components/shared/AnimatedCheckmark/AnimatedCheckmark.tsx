import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { Pictogram } from '@/components/shared/Pictogram';

/** The checkmark of a confirmation. It grows into view once. */
export function AnimatedCheckmark() {
  // Starts at a quarter of the full size. The initialiser function keeps one value across renders.
  const [scale] = useState(() => new Animated.Value(0.25));

  // Waits 200 ms and grows for 300 ms, so the mark has its full size after half a second.
  // Unmounting stops it.
  useEffect(() => {
    const growth = Animated.timing(scale, {
      toValue: 1,
      delay: 200,
      duration: 300,
      useNativeDriver: true,
    });
    growth.start();
    return () => growth.stop();
  }, [scale]);

  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Pictogram icon="checkmarkDark" />
    </Animated.View>
  );
}
