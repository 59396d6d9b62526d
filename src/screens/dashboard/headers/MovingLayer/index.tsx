/*
 * Interpolates opacity and transform from the scroll offset, while a listener on the same value
 * turns touches off after a fade-out.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import type { MovingLayerProps, Ramp } from './contract';

/** Moves without running JavaScript, since the whole calculation is passed to the phone. */
export function MovingLayer({
  scrollY,
  opacity,
  translateY,
  scaleX,
  style,
  children,
}: MovingLayerProps) {
  // Built once, so a redraw with equal ramps in new objects doesn't replace the interpolations.
  const [moving] = useState(() => {
    const follow = (ramp: Ramp) => scrollY.interpolate({ ...ramp, extrapolate: 'clamp' });
    return {
      ...(opacity && { opacity: follow(opacity) }),
      transform: [
        ...(translateY ? [{ translateY: follow(translateY) }] : []),
        ...(scaleX ? [{ scaleX: follow(scaleX) }] : []),
      ],
    };
  });
  // A fade from 100 to 200 that ends at 0 gives 200. Without such a fade it is Infinity, which no
  // offset reaches.
  const fadedAt = opacity?.outputRange[1] === 0 ? opacity.inputRange[1] : Infinity;
  const [isFadedOut, setIsFadedOut] = useState(false);
  useEffect(() => {
    const watch = scrollY.addListener(({ value }) => setIsFadedOut(value >= fadedAt));
    return () => scrollY.removeListener(watch);
  }, [scrollY, fadedAt]);

  return (
    <Animated.View pointerEvents={isFadedOut ? 'none' : 'auto'} style={[style, moving]}>
      {children}
    </Animated.View>
  );
}
