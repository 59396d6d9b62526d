import { area, at, box, chance, disc, fade, INK, LAMP, line, many, sun } from './shapes';
import { EDGE } from './town';

/** The colours of the sky from top to horizon, of the sun or moon, and of distant hills. */
export const skies = {
  morning: {
    colours: ['#1B4FC0', '#5B8DEB', '#BFD3F7', '#FFE9C9'],
    light: '#FFF8E4',
    haze: '#6F8FE0',
  },
  evening: {
    colours: ['#14307F', '#5A4DB0', '#D677B4', '#FFA98F', '#FFD79A'],
    light: '#FFEDB8',
    haze: '#7C6CC4',
  },
  night: {
    colours: ['#071A4E', '#16388C', '#4A62C4', '#9C8FE0'],
    light: '#FFF6D8',
    haze: '#5566C0',
  },
} as const;

export type Place = {
  sky: keyof typeof skies;
  /** The position of the sun or moon. */
  light?: readonly [x: number, y: number];
  /** Distant hills or a skyline, in pale colours. */
  behind: string;
  /** The landmark. At most 200 high, so that there is plain sky above it for a title. */
  landmark: string;
  /** The most recognisable part, about 200 wide, for a tile without a sky. */
  attraction?: string;
};

/** A section of the scene: the size of the picture, its horizon, and points per metre. */
export type Format = {
  width: number;
  height: number;
  /** The landmark's distance from the left edge. */
  middle: number;
  horizon: number;
  scale: number;
  /** The position of the train, relative to the landmark. */
  trainNose: number;
};

/** The viaduct's height above the water. */
const PIER = 20;

/** The front is at 0. The train is long enough to extend beyond the left edge of any picture. */
export const train =
  many(9, car => {
    const x = -30 - (car + 1) * 58;
    return (
      box(x, 2, 57.2, 12, '#F4F7FF') +
      box(x, 2, 57.2, 2.6, '#106DFF') +
      box(x, 13, 57.2, 1, '#FFFFFF') +
      many(8, pane => box(x + 4 + pane * 6.4, 7.4, 4.4, 3.4, LAMP))
    );
  }) +
  area('M-30.5 2V14C-14 14 -3 8 0 3.4Q0.6 2 -1.4 2Z', '#F4F7FF') +
  area('M-30.5 2V4.6H-0.7Q0.6 2 -1.4 2Z', '#106DFF') +
  area('M-15 12.2C-10 10.8 -7 9 -5 7.4H-12Z', INK) +
  many(2, pane => box(-28 + pane * 6.4, 7.4, 4.4, 3.4, LAMP));

const viaduct =
  `<path fill="#0D2460" fill-rule="evenodd" d="M${-EDGE} ${-PIER}V0H${EDGE}V${-PIER}Z${many(
    45,
    index => `M${index * 25 - EDGE + 2.5} ${-PIER}v6a10 9 0 0 0 20 0v-6Z`,
  )}"/>` +
  box(-EDGE, -1, 2 * EDGE, 2.4, '#2F4FA6') +
  box(-EDGE, 1.2, 2 * EDGE, 0.8, '#7C93DC');

export const stars = many(60, index =>
  disc(
    (chance(index) - 0.5) * 2 * EDGE,
    90 + chance(index + 99) * 420,
    0.5 + chance(index + 50) * 0.7,
    '#FFFFFF',
  ),
);

const clouds = (
  [
    [-150, 128, 90],
    [-118, 120, 64],
    [118, 152, 84],
    [150, 144, 60],
    [-330, 170, 110],
    [-290, 161, 70],
    [300, 96, 110],
    [350, 88, 60],
  ] as const
)
  .map(
    ([x, y, long]) =>
      `<rect x="${x - long / 2}" y="${y}" width="${long}" height="7" rx="3.5" fill="#FFFFFF" opacity=".2"/>`,
  )
  .join('');

/** Lines of light on the water, longer towards the viewer. */
const ripples = (colour: string, depth: number) =>
  many(46, index => {
    const y = -PIER - 8 - chance(index) ** 1.4 * depth;
    const long = 12 + chance(index + 7) * 34;
    const x = (chance(index + 31) - 0.5) * 2 * EDGE;
    return line(`M${x} ${y}h${long}`, colour, 1.2);
  });

/**
 * Draws sky, landmark and railway, and their reflection in water that is dark enough for a title.
 */
export function drawScene(
  place: Place,
  { width, height, middle, horizon, scale, trainNose }: Format,
): string {
  const { colours, light, haze } = skies[place.sky];
  const [x, y] = place.light ?? [92, 74];
  const shore = horizon + PIER * scale;
  const depth = height - shore;
  const inWorld = (content: string) =>
    `<g transform="translate(${middle} ${horizon}) scale(${scale} ${-scale})">${content}</g>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<defs>${fade('sky', colours)}${fade('water', ['#274C9F', '#0E2A68', '#04113A'])}
<linearGradient id="depth" x2="0" y2="1"><stop stop-color="#0E2A68" stop-opacity="0"/><stop offset=".6" stop-color="#081D50" stop-opacity=".85"/><stop offset="1" stop-color="#04113A"/></linearGradient>
</defs>
<rect width="${width}" height="${horizon}" fill="url(#sky)"/>
<rect y="${horizon}" width="${width}" height="${height - horizon}" fill="url(#water)"/>
${inWorld(`${place.sky === 'night' ? stars : clouds}${sun(x, y, light)}
<g id="place"><g color="${haze}" opacity=".5">${place.behind}</g>${place.landmark}${viaduct}${at(trainNose, 0, train)}</g>`)}
<rect y="${shore}" width="${width}" height="${depth}" fill="url(#water)"/>
${inWorld(`<g transform="translate(0 ${-2 * PIER}) scale(1 -1)" opacity=".34"><use href="#place"/></g>`)}
<rect y="${shore}" width="${width}" height="${depth}" fill="url(#depth)"/>
${inWorld(`<g opacity=".26">${ripples(light, (depth * 0.6) / scale)}</g>`)}
</svg>`;
}
