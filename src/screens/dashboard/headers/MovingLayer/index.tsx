import { useState } from 'react';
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
  return <Animated.View style={[style, moving]}>{children}</Animated.View>;
}
