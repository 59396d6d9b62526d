import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { PAGE_ID } from './contract';
import type { MovingLayerProps, Ramp } from './contract';

const canFollowPage = 'ScrollTimeline' in window;

/**
 * In most browsers the animation's clock is the page's scroll offset, so that it moves without
 * JavaScript. In the others its clock stands still, and is set at each scroll event.
 */
function follow(
  page: Element,
  layer: HTMLElement,
  { inputRange: [start, end], outputRange }: Ramp,
  toFrame: (value: number) => Keyframe,
): () => void {
  const frames = outputRange.map(toFrame);
  if (canFollowPage) {
    const timeline = new ScrollTimeline({ source: page });
    const range = { rangeStart: `${start}px`, rangeEnd: `${end}px` };
    const movement = layer.animate(frames, { timeline, ...range, fill: 'both' });
    return () => movement.cancel();
  }
  const movement = layer.animate(frames, { delay: start, duration: end - start, fill: 'both' });
  movement.pause();
  const move = () => {
    movement.currentTime = page.scrollTop;
  };
  move();
  page.addEventListener('scroll', move);
  return () => {
    page.removeEventListener('scroll', move);
    movement.cancel();
  };
}

/** `Animated` would draw every layer through React in each frame. */
export function MovingLayer({ opacity, translateY, scaleX, style, children }: MovingLayerProps) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const layer = view.current as unknown as HTMLElement;
    const page = layer.closest(`#${PAGE_ID}`);
    if (!page) return undefined;
    const ends = [
      opacity && follow(page, layer, opacity, value => ({ opacity: value })),
      translateY && follow(page, layer, translateY, value => ({ translate: `0 ${value}px` })),
      scaleX && follow(page, layer, scaleX, value => ({ scale: `${value} 1` })),
    ];
    return () => ends.forEach(end => end?.());
  }, [opacity, translateY, scaleX]);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
