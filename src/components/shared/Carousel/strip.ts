/** Where a strip of pictures is, counted in pictures. Between two of them it is a fraction. */
export type Position = number;

const toFrame = (position: Position): Keyframe => ({
  transform: `translateX(${-100 * position}%)`,
});

/** Together these are the quadratic movement in and out that phones use. */
const SPEED_UP = 'cubic-bezier(0.3333, 0, 0.6667, 0.3333)';
const SLOW_DOWN = 'cubic-bezier(0.3333, 0.6667, 0.6667, 1)';

export function getPosition(strip: HTMLElement): Position {
  const { m41 } = new DOMMatrix(getComputedStyle(strip).transform);
  return -m41 / strip.clientWidth;
}

/** Also ends a slide. */
export function place(strip: HTMLElement, position: Position): void {
  Object.assign(strip.style, toFrame(position));
  strip.getAnimations().forEach(movement => movement.cancel());
}

/** The browser moves the strip by itself, without running JavaScript for each frame. */
export function slide(strip: HTMLElement, to: Position, duration: number, onEnd: () => void): void {
  const from = getPosition(strip);
  place(strip, to);
  const movement = strip.animate(
    [
      { ...toFrame(from), easing: SPEED_UP },
      { ...toFrame((from + to) / 2), easing: SLOW_DOWN },
      toFrame(to),
    ],
    window.matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : duration,
  );
  movement.addEventListener('finish', onEnd);
}
