/**
 * How far a screen is away from the one below it: from 0, in place, to 1, out of the window.
 * Its element holds a veil over the screen below, and the screen; the one below stands before it.
 */
export type Away = number;

const DURATION_MS = 320;
const EASING = 'cubic-bezier(0.2, 0.8, 0.2, 1)';
/** The screen below follows by this much of its width, which tells that it lies beneath. */
const FOLLOWING = 0.25;

const getFrames = (upper: Element, isSheet: boolean, away: Away): [Element, Keyframe][] => {
  const [veil, screen] = upper.children;
  const lower = upper.previousElementSibling;
  const axis = isSheet ? 'Y' : 'X';
  const frames: [Element | null | undefined, Keyframe][] = [
    [veil, { opacity: 1 - away }],
    [screen, { transform: `translate${axis}(${away * 100}%)` }],
    [
      lower,
      {
        transform: isSheet ? 'none' : `translateX(${(away - 1) * FOLLOWING * 100}%)`,
        visibility: 'visible',
      },
    ],
  ];
  return frames.flatMap(([element, frame]) => (element ? [[element, frame]] : []));
};

const prefersStillness = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Slides the upper screen, and tells whether it got there: another movement may break it off. */
export const slide = (upper: Element, isSheet: boolean, from: Away, to: Away) => {
  const duration = prefersStillness() ? 0 : DURATION_MS * Math.abs(to - from);
  const ends = new Map(getFrames(upper, isSheet, to));
  const movements = getFrames(upper, isSheet, from).map(([element, frame]) =>
    element.animate([frame, ends.get(element) ?? frame], {
      duration,
      easing: EASING,
      fill: 'both',
    }),
  );
  const stop = () => movements.forEach(movement => movement.cancel());
  const hasArrived = Promise.all(movements.map(movement => movement.finished)).then(
    () => true,
    () => false,
  );
  return { hasArrived, stop };
};
