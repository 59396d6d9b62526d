import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import type { MovingLayerProps, Ramp } from './contract';

function follow({ inputRange: [start, end], outputRange: [from, to] }: Ramp, offset: number) {
  const progress = Math.min(Math.max((offset - start) / (end - start), 0), 1);
  return from + progress * (to - from);
}

/**
 * Writes to the element itself. `Animated` would draw every layer through React in each frame, and
 * the browser would paint it again.
 */
export function MovingLayer({
  scrollY,
  opacity,
  translateY,
  scaleX,
  style,
  children,
}: MovingLayerProps) {
  const layer = useRef<View>(null);
  useLayoutEffect(() => {
    const { style: drawn } = layer.current as unknown as HTMLElement;
    drawn.willChange = 'transform, opacity';
    const move = (offset: number) => {
      if (opacity) drawn.opacity = String(follow(opacity, offset));
      const moved = translateY ? `translateY(${follow(translateY, offset)}px)` : '';
      const scaled = scaleX ? `scaleX(${follow(scaleX, offset)})` : '';
      drawn.transform = `${moved} ${scaled}`;
    };
    // The only public way to read the current value.
    scrollY.stopAnimation(move);
    const watch = scrollY.addListener(({ value }) => move(value));
    return () => scrollY.removeListener(watch);
  }, [scrollY, opacity, translateY, scaleX]);

  return (
    <View ref={layer} style={style}>
      {children}
    </View>
  );
}
