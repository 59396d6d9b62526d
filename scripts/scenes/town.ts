/**
 * The surroundings of a landmark: houses, trees and hills. They are less prominent than the
 * landmark.
 */
import { area, box, chance, disc, dome, leaf, line, many, shape, wall, windows } from './shapes';
import type { Material } from './shapes';

/** How far a scene extends to both sides. The widest picture shows no more. */
export const EDGE = 560;

const WALLS: Material[] = [
  { lit: '#B98AC9', plain: '#8A62AE', shade: '#5B4292' },
  { lit: '#D98FB8', plain: '#A9659F', shade: '#6B3F85' },
  { lit: '#8C8BDB', plain: '#6267BD', shade: '#3F4796' },
  { lit: '#EBAAB4', plain: '#BF7BA2', shade: '#7A4D8C' },
];
const ROOF: Material = { lit: '#4C5DB4', plain: '#33459A', shade: '#26357F' };

type Roof = (x: number, y: number, wide: number) => string;

const roofs = {
  pitched: (x, y, wide) =>
    shape(`${x - 1},${y} ${x + wide / 2},${y + wide * 0.62} ${x + wide + 1},${y}`, ROOF.plain) +
    shape(
      `${x + wide * 0.62},${y} ${x + wide / 2},${y + wide * 0.62} ${x + wide + 1},${y}`,
      ROOF.lit,
    ),
  mansard: (x, y, wide) =>
    shape(
      `${x},${y} ${x + 2.5},${y + 11} ${x + wide - 2.5},${y + 11} ${x + wide},${y}`,
      ROOF.plain,
    ) +
    box(x + 2.5, y + 11, wide - 5, 1.6, ROOF.lit) +
    box(x + wide * 0.2, y + 12, 3.4, 6, ROOF.shade) +
    box(x + wide * 0.7, y + 12, 5, 5, ROOF.shade) +
    windows(x + wide * 0.2, y + 3, 3, 1, { gap: wide * 0.25, wide: 2.6, high: 4.6 }),
  southern: (x, y, wide) =>
    shape(
      `${x - 2},${y} ${x + 2},${y + 6} ${x + wide - 2},${y + 6} ${x + wide + 2},${y}`,
      '#C4577F',
    ) + box(x - 2, y - 0.6, wide + 4, 1.2, '#F08F93'),
  flat: (x, y, wide) => box(x - 0.6, y, wide + 1.2, 2, ROOF.plain),
  steps: () => '',
  bell: () => '',
} satisfies Record<string, Roof>;

/** Dutch and Belgian gables are part of the wall, so they have its colour. */
const gables: Partial<
  Record<keyof typeof roofs, (x: number, y: number, wide: number, colour: Material) => string>
> = {
  steps: (x, y, wide, colour) =>
    many(4, step => {
      const half = (wide / 2) * (1 - step * 0.24);
      return wall(x + wide / 2 - half, y + step * 4, half * 2, 4.2, colour);
    }),
  bell: (x, y, wide, colour) =>
    area(
      `M${x} ${y}C${x + wide * 0.26} ${y + 1} ${x + wide * 0.16} ${y + 13} ${x + wide * 0.32} ${y + 14}L${x + wide / 2} ${y + 19}L${x + wide * 0.68} ${y + 14}C${x + wide * 0.84} ${y + 13} ${x + wide * 0.74} ${y + 1} ${x + wide} ${y}Z`,
      colour.plain,
    ) + disc(x + wide / 2, y + 10, 1.8, ROOF.shade),
};

export type Style = keyof typeof roofs;

/** A row of houses between two positions. */
export function street(from: number, to: number, high: number, styles: Style[], wide = 26): string {
  const count = Math.max(1, Math.round((to - from) / wide));
  const each = (to - from) / count;
  return many(count, index => {
    const seed = index + from;
    const x = from + index * each;
    const style = styles[index % styles.length] ?? 'pitched';
    const colour = WALLS[Math.floor(chance(seed) * WALLS.length)] ?? ROOF;
    const top = Math.round(high * (0.86 + chance(seed * 2.3) * 0.3));
    const rows = Math.floor((top - 8) / 11);
    return (
      wall(x, 0, each + 0.3, top, colour) +
      windows(x + each * 0.16, 10, 3, rows, { gap: each * 0.28, rise: 11, dark: colour.shade }) +
      (gables[style]?.(x, top, each, colour) ?? '') +
      roofs[style](x, top, each)
    );
  });
}

export const tree = (x: number, high: number, { lit, plain, shade } = leaf) =>
  box(x - 0.8, 0, 1.6, high * 0.4, shade) +
  `<ellipse cx="${x}" cy="${high * 0.62}" rx="${high * 0.34}" ry="${high * 0.4}" fill="${plain}"/>` +
  `<ellipse cx="${x + high * 0.1}" cy="${high * 0.7}" rx="${high * 0.2}" ry="${high * 0.26}" fill="${lit}"/>`;

export const trees = (from: number, to: number, high: number): string =>
  many(Math.round((to - from) / (high * 0.62)), index =>
    tree(from + index * high * 0.62, high * (0.75 + chance(index + from) * 0.4)),
  );

export const bushes = (from: number, to: number, high: number, colour: string = leaf.plain) =>
  many(Math.round((to - from) / high), index =>
    dome(from + index * high, 0, high * 0.9, high * (0.6 + chance(index + from) * 0.5), colour),
  );

/** Soft hills across the whole width. The numbers are heights at equal distances. */
export function hills(heights: number[], colour: string): string {
  const step = (2 * EDGE) / (heights.length - 1);
  const curve = heights.map((y, index) => {
    const x = index * step - EDGE;
    const before = heights[index - 1];
    if (before === undefined) return `V${y}`;
    return `C${x - step / 2} ${before} ${x - step / 2} ${y} ${x} ${y}`;
  });
  return area(`M${-EDGE} 0${curve.join('')}V0Z`, colour);
}

/** The silhouette of a distant town. */
export const skyline = (high: number, colour: string): string =>
  many(47, index =>
    box(index * 24 - EDGE, 0, 24.5, high * (0.5 + chance(index * 1.3) * 0.6), colour),
  );

/** Water in front of a town, as high as a boat's hull. */
export const harbour: string =
  box(-EDGE, 0, 2 * EDGE, 16, '#2E6BD8') +
  many(45, index => line(`M${index * 25 - EDGE} ${4 + (index % 3) * 4}h9`, '#8FB0F5', 1));

/** Slim Mediterranean trees. */
export const cypress = (x: number, y: number, high: number, { lit, plain } = leaf): string =>
  `<ellipse cx="${x}" cy="${y + high / 2}" rx="${high * 0.12}" ry="${high / 2}" fill="${plain}"/>` +
  `<ellipse cx="${x + high * 0.05}" cy="${y + high * 0.5}" rx="${high * 0.05}" ry="${high * 0.4}" fill="${lit}"/>`;

export const pine = (x: number, y: number, high: number, { lit, plain } = leaf): string =>
  [0, 0.26, 0.5]
    .map(from => {
      const half = high * 0.25 * (1 - from * 0.9);
      const [low, up] = [y + high * from, y + high * Math.min(1, from + 0.52)];
      return (
        shape(`${x - half},${low} ${x},${up} ${x + half},${low}`, plain) +
        shape(`${x + half * 0.3},${low} ${x},${up} ${x + half},${low}`, lit)
      );
    })
    .join('');

export const pines = (from: number, to: number, high: number, colour = leaf): string =>
  many(Math.round((to - from) / (high * 0.42)), index =>
    pine(from + index * high * 0.42, -2, high * (0.7 + chance(index + from) * 0.5), colour),
  );

/** A plane that has just taken off. */
export const plane = (x: number, y: number, size = 1): string =>
  `<g transform="translate(${x} ${y}) rotate(12) scale(${size} ${-size})"><path fill="#C6D4F7" d="M6-3-9-13h5L16-3Z"/><path fill="#FFFFFF" d="M-40 0C-40-4-34-5-28-5H26C34-5 41-2.4 44 .6 41 3.4 34 4.8 26 4.8H-26C-34 4.8-40 3-40 0Z"/><path fill="#C6D4F7" d="M-39 1.5H43.5C40 3.8 34 4.8 26 4.8H-26C-33 4.8-38 3.5-39 1.5Z"/><path fill="#106DFF" d="M-38-2-47-19h9l14 14Z"/><path fill="#8FA6E4" d="M8 2-14 19h9L22 3Z"/><path stroke="#122C6B" stroke-width="2" stroke-dasharray="2.4 2.8" d="M-24-1.5H30"/><path fill="#122C6B" d="M34-3.3C38-2.2 40-1.2 41.5-.5H34Z"/></g>`;
