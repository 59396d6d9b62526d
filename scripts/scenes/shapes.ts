/**
 * The shapes used in all scenes. Lengths are in metres, with y pointing up from the ground. The sun
 * is always on the right, so that side is lighter.
 */

/** The colours of a wall, roof or hill: in the sun, normal, and in the shade. */
export type Material = { lit: string; plain: string; shade: string };

export const stone: Material = { lit: '#FFE6C4', plain: '#F3BDAA', shade: '#B77A9C' };
export const sand: Material = { lit: '#FFD49B', plain: '#EE9D8B', shade: '#A9608F' };
export const rose: Material = { lit: '#F79DB0', plain: '#CE6590', shade: '#8A3B7A' };
export const brick: Material = { lit: '#C25C8E', plain: '#8F3C7B', shade: '#5E2A68' };
export const blue: Material = { lit: '#6D93EC', plain: '#3860C0', shade: '#1F418F' };
export const slate: Material = { lit: '#3C62BA', plain: '#21458F', shade: '#122C6B' };
export const white: Material = { lit: '#FFFFFF', plain: '#DDE6FC', shade: '#A3B5EA' };
export const leaf: Material = { lit: '#2C8F8B', plain: '#12636E', shade: '#0A4558' };
export const gold: Material = { lit: '#FFE08A', plain: '#FFC64A', shade: '#D88A4A' };

export const LAMP = '#FFD878';
export const INK = '#0A1F56';
/** Distant objects take on the colour of the sky. */
export const HAZE = 'currentColor';

const round = (value: number) => Math.round(value * 100) / 100;

export const many = (count: number, draw: (index: number) => string): string =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/** Random-looking numbers from 0 up to 1 that are the same at every run. */
export const chance = (seed: number): number => {
  const wave = Math.sin(seed * 127.1 + 11.7) * 43758.5453;
  return wave - Math.floor(wave);
};

/** A filled path in SVG notation. */
export const area = (path: string, colour: string): string =>
  `<path fill="${colour}" d="${path}"/>`;

/** A closed shape with the given corners: `'0,0 10,0 5,8'`. */
export const shape = (corners: string, colour: string): string =>
  `<polygon fill="${colour}" points="${corners}"/>`;

export const line = (path: string, colour: string, width = 1): string =>
  `<path fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="${path}"/>`;

export const box = (x: number, y: number, wide: number, high: number, colour: string): string =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(wide)}" height="${round(high)}" fill="${colour}"/>`;

export const disc = (x: number, y: number, radius: number, colour: string): string =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${radius}" fill="${colour}"/>`;

export const ring = (x: number, y: number, radius: number, colour: string, width = 1): string =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${radius}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

export const at = (x: number, y: number, drawing: string, size = 1): string =>
  `<g transform="translate(${round(x)} ${round(y)})${size === 1 ? '' : ` scale(${size})`}">${drawing}</g>`;

/** A wall with a light edge on the right. */
export const wall = (
  x: number,
  y: number,
  wide: number,
  high: number,
  { lit, plain }: Material,
): string => box(x, y, wide, high, plain) + box(x + wide * 0.86, y, wide * 0.14, high, lit);

/**
 * A symmetrical tower, spire or dome, given as pairs of half its width and the height of that
 * width, from bottom to top.
 */
export function tower(x: number, profile: string, material: Material): string {
  const steps = profile.split(' ').map(step => step.split(',').map(Number) as [number, number]);
  const side = (turn: number) => steps.map(([half, y]) => `${round(x + half * turn)},${y}`);
  return (
    shape([...side(-1), ...side(1).toReversed()].join(' '), material.plain) +
    shape([...side(-1), ...side(-0.4).toReversed()].join(' '), material.shade) +
    shape([...side(0.45), ...side(1).toReversed()].join(' '), material.lit)
  );
}

/** A vertical gradient, to be used as a fill by its name. */
export const fade = (id: string, colours: readonly string[]): string =>
  `<linearGradient id="${id}" x2="0" y2="1">${colours
    .map(
      (colour, index) => `<stop offset="${index / (colours.length - 1)}" stop-color="${colour}"/>`,
    )
    .join('')}</linearGradient>`;

/** The sun or the moon with a glow. */
export const sun = (x: number, y: number, colour: string, size = 1): string =>
  disc(x, y, 74 * size, `${colour}22`) +
  disc(x, y, 54 * size, `${colour}33`) +
  disc(x, y, 34 * size, colour);

/** The upper half of an ellipse, for domes, arches and bushes. */
export const dome = (x: number, y: number, half: number, high: number, colour: string): string =>
  area(`M${round(x - half)} ${y}A${half} ${high} 0 0 0 ${round(x + half)} ${y}Z`, colour);

/** A dome with a highlight on the right. */
export const cupola = (
  x: number,
  y: number,
  half: number,
  high: number,
  { lit, plain, shade }: Material,
): string =>
  dome(x, y, half, high, plain) +
  area(
    `M${round(x - half)} ${y}A${half} ${high} 0 0 0 ${x} ${y + high}A${half * 0.45} ${high} 0 0 1 ${round(x - half * 0.45)} ${y}Z`,
    shade,
  ) +
  area(
    `M${round(x + half)} ${y}A${half} ${high} 0 0 1 ${x} ${y + high}A${half * 0.5} ${high} 0 0 0 ${round(x + half * 0.5)} ${y}Z`,
    lit,
  );

/** An arched window or door. */
export const arch = (x: number, y: number, wide: number, high: number, colour: string): string =>
  area(
    `M${round(x - wide / 2)} ${y}V${round(y + high - wide / 2)}a${wide / 2} ${wide / 2} 0 0 0 ${wide} 0V${y}Z`,
    colour,
  );

type Panes = { gap?: number; rise?: number; wide?: number; high?: number; dark?: string };

/** Rows of windows, starting at the lower left. Most are lit. */
export const windows = (
  x: number,
  y: number,
  columns: number,
  rows: number,
  { gap = 7, rise = 10, wide = 3, high = 5, dark = INK }: Panes = {},
): string =>
  many(columns * rows, index => {
    const isLit = chance(index * 3.7 + x * 0.37 + rows) > 0.34;
    const column = index % columns;
    const row = Math.floor(index / columns);
    return box(x + column * gap, y + row * rise, wide, high, isLit ? LAMP : dark);
  });

/** A clock face that shows eight minutes past ten. */
export const clock = (x: number, y: number, radius: number): string =>
  disc(x, y, radius, INK) +
  disc(x, y, radius * 0.84, '#FFF6DC') +
  line(
    `M${x - radius * 0.42} ${y + radius * 0.3}L${x} ${y}L${x + radius * 0.3} ${y + radius * 0.56}`,
    INK,
    radius * 0.14,
  );

/** The battlements of a castle. */
export const battlements = (x: number, y: number, wide: number, colour: string, tooth = 4) => {
  const count = Math.max(2, Math.round((wide / tooth + 1) / 2));
  const gap = (wide - tooth) / (count - 1);
  return many(count, index => box(x + index * gap, y, tooth, tooth, colour));
};

/** A row of arched windows. */
export const arcade = (
  from: number,
  y: number,
  count: number,
  gap: number,
  wide: number,
  high: number,
  colour: string = LAMP,
): string => many(count, index => arch(from + index * gap, y, wide, high, colour));
