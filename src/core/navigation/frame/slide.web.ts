/**
 * How far a screen has moved away from the one below it: 0 is in place, 1 is out of the window. The
 * layer holds a veil, which darkens the screen below, and the screen itself. The screen below is
 * the layer's previous sibling.
 */
export type Away = number;

const DURATION_MS = 320;
const EASING = 'cubic-bezier(0.2, 0.8, 0.2, 1)';
/**
 * The screen below moves along by this share of its width, which makes it look like it lies
 * beneath.
 */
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
        // Shows a covered screen again, but nothing that the splash still hides.
        visibility: 'inherit',
      },
    ],
  ];
  return frames.flatMap(([element, frame]) => (element ? [[element, frame]] : []));
};

const prefersStillness = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Slides the upper screen. Resolves to false if another movement interrupted it. */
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
