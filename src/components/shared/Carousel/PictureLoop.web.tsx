import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CSSProperties, PointerEvent } from 'react';

import { getPosition, place, slide } from './strip';
import type { Position } from './strip';
import type { CarouselProps } from './types';

type Drag = {
  startX: number;
  lastX: number;
  isForward: boolean;
  /** Unknown until the finger has moved sideways. Before that it may want to scroll the page. */
  start?: Position;
  position?: Position;
};

const LEAST_MOVE_PX = 10;

/** Progress is only reported at both ends of a slide, first as if it had just begun to move. */
const FIRST_STEP: Position = 0.001;

/**
 * Leaves the movement to the browser, where the phones' carousel would calculate and draw each
 * frame in JavaScript.
 */
export function PictureLoop<Item>({
  width,
  data,
  renderItem,
  autoPlay = false,
  autoPlayInterval,
  scrollAnimationDuration = 300,
  onProgressChange,
}: CarouselProps<Item>) {
  const strip = useRef<HTMLDivElement>(null);
  const drag = useRef<Drag>(undefined);
  const [isHeld, setIsHeld] = useState(false);
  /** Counts on after the last picture, so that the strip never jumps back. */
  const [current, setCurrent] = useState(0);

  const report = (position: Position) =>
    onProgressChange?.(position * width, position % data.length);

  const slideTo = (next: number) => {
    if (!strip.current) return;
    const from = getPosition(strip.current);
    report(from + Math.sign(next - from) * FIRST_STEP);
    slide(strip.current, next, scrollAnimationDuration, () => {
      report(next);
      setCurrent(next);
    });
  };

  const advance = useEffectEvent(() => slideTo(current + 1));
  const isPlaying = autoPlay && !isHeld && data.length > 1;
  useEffect(() => {
    if (!isPlaying) return undefined;
    const timer = setTimeout(() => advance(), autoPlayInterval);
    return () => clearTimeout(timer);
  }, [isPlaying, autoPlayInterval, current]);

  const take = ({ clientX }: PointerEvent) => {
    drag.current = { startX: clientX, lastX: clientX, isForward: true };
    setIsHeld(true);
  };

  const move = ({ currentTarget, pointerId, clientX }: PointerEvent<HTMLElement>) => {
    const held = drag.current;
    if (!held) return;
    if (held.start === undefined) {
      if (Math.abs(clientX - held.startX) < LEAST_MOVE_PX) return;
      held.start = getPosition(currentTarget);
      currentTarget.setPointerCapture(pointerId);
    }
    const wanted = held.start + (held.startX - clientX) / width;
    // There are no pictures beyond the neighbours.
    held.position = Math.min(Math.max(wanted, current - 1), current + 1);
    held.isForward = clientX < held.lastX;
    held.lastX = clientX;
    place(currentTarget, held.position);
    report(held.position);
  };

  /** The strip goes on in the direction of the last movement. */
  const release = () => {
    const { position, isForward } = drag.current ?? {};
    drag.current = undefined;
    setIsHeld(false);
    if (position !== undefined) slideTo(isForward ? Math.ceil(position) : Math.floor(position));
  };

  return (
    <div
      data-testid="carousel-content-container"
      ref={strip}
      onPointerDown={take}
      onPointerMove={move}
      onPointerUp={release}
      onPointerCancel={release}
      style={styles.strip}
    >
      {[current - 1, current, current + 1].map(index => {
        const item = data.at(index % data.length);
        return (
          item !== undefined && (
            <div key={index} style={{ ...styles.picture, left: `${100 * index}%` }}>
              {renderItem({ item })}
            </div>
          )
        );
      })}
    </div>
  );
}

const styles = {
  // Handles sideways drags only, so that the page can be scrolled by a finger on its pictures.
  strip: {
    position: 'relative',
    height: '100%',
    touchAction: 'pan-y',
    userSelect: 'none',
    willChange: 'transform',
  },
  picture: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: '100%',
    display: 'flex',
    flexDirection: 'column',
  },
} satisfies Record<string, CSSProperties>;
