/**
 * Buildings and nature as flat shapes. `x` runs along the horizon, and heights are measured upwards
 * from it, so that everything stands on one line.
 */
export const WIDTH = 390;
export const HEIGHT = 281;
export const HORIZON = 166;

/** One palette for all places; the skies have their own colours. */
export const ink = {
  deep: '#0A2459',
  wall: '#12357F',
  face: '#1F4CA3',
  far: '#3F66BE',
  lamp: '#FFD25E',
  cream: '#FCF5D8',
  rose: '#E8799F',
  leaf: '#0B4A5C',
  grass: '#14687A',
  snow: '#F4F8FF',
  brick: '#5B2A6E',
  clay: '#8C3F77',
} as const;

export type Point = readonly [x: number, height: number];

/**
 * SVG counts y downwards from the top, so a height is taken away from HORIZON: the point [10, 20]
 * becomes "10 146".
 */
const at = ([x, height]: Point) => `${round(x)} ${round(HORIZON - height)}`;
/**
 * Two decimals keep the markup short and hide floating-point noise: 0.1 + 0.2 is written as 0.3.
 */
const round = (value: number) => Math.round(value * 100) / 100;

/**
 * The points must follow the outline in order, since Z only joins the last one to the first.
 */
export const shape = (points: readonly Point[], colour: string): string =>
  `<path fill="${colour}" d="M${points.map(at).join('L')}Z"/>`;

export const line = (points: readonly Point[], colour: string, width = 1): string =>
  `<path fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="M${points.map(at).join('L')}"/>`;

/**
 * `height` is the lower edge, but a rect's y is its upper one, so `high` is taken away too: a box
 * at height 5 that is 10 high gets y 151.
 */
export const box = (x: number, height: number, wide: number, high: number, colour: string) =>
  `<rect x="${round(x)}" y="${round(HORIZON - height - high)}" width="${wide}" height="${high}" fill="${colour}"/>`;

export const disc = (x: number, height: number, radius: number, colour: string) =>
  `<circle cx="${round(x)}" cy="${round(HORIZON - height)}" r="${radius}" fill="${colour}"/>`;

/**
 * The stroke lies half inside and half outside the radius, so a ring of radius 10 and width 2
 * reaches out to 11.
 */
export const ring = (x: number, height: number, radius: number, colour: string, width = 1) =>
  `<circle cx="${round(x)}" cy="${round(HORIZON - height)}" r="${radius}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

/** Half a circle over a base line, for domes, arches and round roofs. */
export const dome = (x: number, height: number, radius: number, colour: string, high = radius) =>
  `<path fill="${colour}" d="M${at([x - radius, height])}a${radius} ${high} 0 0 1 ${2 * radius} 0Z"/>`;

/** A tower of one axis: pairs of half its width and the height where it has that width. */
export function tower(
  x: number,
  profile: readonly (readonly [half: number, height: number])[],
  colour: string,
  shaded: string = ink.deep,
): string {
  const right = profile.map(([half, height]): Point => [x + half, height]);
  const left = profile.map(([half, height]): Point => [x - half, height]);
  const axis = profile.map(([, height]): Point => [x, height]);
  // The outline follows the profile along the left side and comes back along the right, so that it
  // doesn't cross itself. The second shape covers the half to the right of the axis and has to
  // come later to lie on top. `toReversed` makes a copy; reversing `right` in place would turn it
  // round again for the second shape.
  return (
    shape([...left, ...right.toReversed()], colour) +
    shape([...axis, ...right.toReversed()], shaded)
  );
}

/** Lamps behind windows; some are dark, always the same ones. */
export function windows(
  x: number,
  height: number,
  columns: number,
  rows: number,
  { gap = 5, rise = 6, wide = 1.8, high = 2.8, colour = ink.lamp as string } = {},
): string {
  const cells = Array.from({ length: columns * rows }, (_, index) => index);
  // One window in five consecutive ones is dark, because 7 and 5 share no factor. With x 10 and 3
  // columns these are the indexes 1, 6, 11 and so on. Nothing is random, so a scene is drawn the
  // same way each time.
  return cells
    .filter(index => (index * 7 + Math.round(x) + columns) % 5 !== 0)
    .map(index => {
      const column = index % columns;
      // Row 0 is the lowest, as heights grow upwards.
      const row = Math.floor(index / columns);
      return box(x + column * gap, height + row * rise, wide, high, colour);
    })
    .join('');
}

/** A house with its gable to the front. */
export function house(
  x: number,
  wide: number,
  high: number,
  colour: string,
  gable: 'steps' | 'bell' | 'roof' = 'roof',
): string {
  const rise = wide * 0.62;
  const middle = x + wide / 2;
  // All three gables end at `high + rise`, apart from the 0.3 by which each step overlaps what
  // comes next to hide the seam. For a width of 20 the rise is 12.4, and the steps are 20, 13.6
  // and 7.2 wide. The bell is a low, wide dome with a narrow, tall one over it.
  const tops: Record<typeof gable, string> = {
    roof: shape(
      [
        [x, high],
        [middle, high + rise],
        [x + wide, high],
      ],
      colour,
    ),
    steps: [0.5, 0.34, 0.18]
      .map((half, step) =>
        box(
          middle - wide * half,
          high + (step * rise) / 3,
          wide * half * 2,
          rise / 3 + 0.3,
          colour,
        ),
      )
      .join(''),
    bell: `${dome(middle, high, wide * 0.5, colour, rise * 0.45)}${dome(middle, high + rise * 0.2, wide * 0.28, colour, rise * 0.8)}`,
  };
  const columns = Math.max(2, Math.round(wide / 5.5));
  // The 3 is the default window width of 1.8 plus twice the 0.6 added below, which leaves equal
  // margins left and right. A house 22 wide has 4 columns, a gap of 4.75 and margins of 2.975.
  // Below a height of 11 there is no room for a row, and no windows are drawn.
  const gap = (wide - 3) / columns;
  return (
    box(x, 0, wide, high + 0.2, colour) +
    tops[gable] +
    windows(x + gap / 2 + 0.6, 5, columns, Math.floor((high - 5) / 6), { gap })
  );
}

/**
 * Three overlapping triangles, narrower towards the top. At a height of 50 they stand at 0, 14 and
 * 27 and end at 26, 40 and 50; without `Math.min` the last would end at 53.
 */
export const pine = (x: number, high: number, colour: string = ink.leaf) =>
  [0, 0.28, 0.54]
    .map(from =>
      shape(
        [
          [x - high * 0.24 * (1 - from * 0.8), high * from],
          [x, high * Math.min(1, from + 0.52)],
          [x + high * 0.24 * (1 - from * 0.8), high * from],
        ],
        colour,
      ),
    )
    .join('');

export const cypress = (x: number, high: number, colour: string = ink.leaf) =>
  `<ellipse cx="${x}" cy="${HORIZON - high / 2}" rx="${high * 0.11}" ry="${high / 2}" fill="${colour}"/>`;

/**
 * The crown spans 0.28 to 1 of the height, so the trunk, which ends at 0.5, always reaches into
 * it.
 */
export const tree = (x: number, high: number, colour: string = ink.leaf) =>
  box(x - 0.6, 0, 1.2, high * 0.5, colour) +
  `<ellipse cx="${x}" cy="${HORIZON - high * 0.64}" rx="${high * 0.32}" ry="${high * 0.36}" fill="${colour}"/>`;

/** Soft hills; each number is the height at the next equal step along the horizon. */
export function hills(heights: readonly number[], colour: string): string {
  // Seven heights have six steps between them, each 65 wide. A curve needs at least two heights.
  const step = WIDTH / (heights.length - 1);
  const curve = heights
    .map((height, index) => {
      if (index === 0) return `L${at([0, height])}`;
      const before = heights[index - 1] ?? 0;
      const middle = (index - 0.5) * step;
      // Both control points lie midway between the two heights, one level with each, so every
      // piece starts and ends flat and joins the next without a corner.
      return `C${at([middle, before])} ${at([middle, height])} ${at([index * step, height])}`;
    })
    .join('');
  return `<path fill="${colour}" d="M0 ${HORIZON}${curve}L${WIDTH} ${HORIZON}Z"/>`;
}

/** A plane seen from the side, climbing. */
export const plane = (x: number, height: number, size = 1, colour: string = ink.snow) =>
  `<g transform="translate(${x} ${HORIZON - height}) rotate(-14) scale(${size})"><path fill="${colour}" d="M-26 0C-26-2.6-22-3.4-18-3.4H16C22-3.4 27-1.6 29 .4 27 2.4 22 3.2 16 3.2H-16C-22 3.2-26 2-26 0Z"/><path fill="${colour}" d="M-25-1-30-12h5.5L-15-3Z"/><path fill="${ink.far}" d="M4 1-8 12h5L13 1Z"/><path fill="${ink.far}" d="M4-3-3-9h3.6L11-3Z"/><path stroke="${ink.wall}" stroke-width="1.3" stroke-dasharray="1.6 1.8" d="M-15-.9H18"/></g>`;

/**
 * The scaling is applied first and turns x into -x, then the shift brings it back into the
 * picture: 100 lands on 290. Heights stay the same.
 */
export const mirrored = (content: string): string =>
  `<g transform="translate(${WIDTH} 0) scale(-1 1)">${content}</g>`;
