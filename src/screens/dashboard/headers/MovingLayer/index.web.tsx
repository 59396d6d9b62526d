import { useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { PAGE_ID } from './contract';
import type { MovingLayerProps, Ramp } from './contract';

const canFollowPage = 'ScrollTimeline' in window;

/**
 * In points, beyond the end of the page. An animation that ended while the page scrolls would be
 * handed back to the page's own code, which is late for that frame.
 */
const NEVER_REACHED = 10_000;

/**
 * In most browsers the animation's clock is the page's scroll offset, so that it moves without
 * JavaScript. In the others its clock stands still, and is set at each scroll event.
 */
function follow(
  page: Element,
  layer: HTMLElement,
  { inputRange: [start, end], outputRange: [from, to] }: Ramp,
  toFrame: (value: number) => Keyframe,
): () => void {
  const frames = [
    toFrame(from),
    { ...toFrame(from), offset: start / NEVER_REACHED },
    { ...toFrame(to), offset: end / NEVER_REACHED },
    toFrame(to),
  ];
  if (canFollowPage) {
    const timeline = new ScrollTimeline({ source: page });
    const movement = layer.animate(frames, { timeline, rangeEnd: `${NEVER_REACHED}px` });
    return () => movement.cancel();
  }
  const movement = layer.animate(frames, NEVER_REACHED);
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
  // Kept, since a header that is drawn again gives equal ones, and every movement would start anew.
  const [ramps] = useState({ opacity, translateY, scaleX });
  useLayoutEffect(() => {
    const layer = view.current as unknown as HTMLElement;
    const page = layer.closest(`#${PAGE_ID}`);
    if (!page) return undefined;
    const ends = [
      ramps.opacity &&
        follow(page, layer, ramps.opacity, value => ({
          opacity: value,
          // "visible" would show the layer on all other tabs too, to the keyboard and screen readers.
          visibility: value === 0 ? 'hidden' : 'inherit',
        })),
      ramps.translateY &&
        follow(page, layer, ramps.translateY, value => ({ translate: `0 ${value}px` })),
      ramps.scaleX && follow(page, layer, ramps.scaleX, value => ({ scale: `${value} 1` })),
    ];
    return () => ends.forEach(end => end?.());
  }, [ramps]);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
