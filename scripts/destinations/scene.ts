import { box, disc, hills, HEIGHT, HORIZON, ink, WIDTH } from './shapes';

/** From the top of the sky down to the horizon. */
const skies = {
  morning: { colours: ['#1548B8', '#6E9DF0', '#FBE6C3'], light: '#FFF6DC' },
  evening: { colours: ['#10307F', '#6A5CC0', '#F38DB4', '#FFCF86'], light: '#FFE9A8' },
  night: { colours: ['#061A4D', '#1A459F', '#6F8FE6'], light: '#FCF5D8' },
} as const;

export type Sky = keyof typeof skies;

export type Place = {
  sky: Sky;
  /** Where the sun or the moon stands: along the horizon, and above it. */
  light?: readonly [x: number, height: number];
  /** What lies far behind; by default low hills. */
  behind?: string;
  /** What tells the place. A card shows it up to a height of 88. */
  landmark: string;
};

const stars = Array.from({ length: 26 }, (_, index) =>
  disc((index * 89) % WIDTH, 70 + ((index * 53) % 92), index % 3 === 0 ? 0.8 : 0.5, '#FFFFFF'),
).join('');

const nose = 182;

/** The line that every journey ends on. */
function drawRailway(): string {
  const cars = [0, 1, 2, 3, 4].map(car => {
    const end = nose - 12 - car * 31;
    const windows = Array.from({ length: 6 }, (_, index) =>
      box(end - 27 + index * 4.5, 5.1, 3, 2, ink.lamp),
    ).join('');
    return (
      box(end - 30, 1.6, 30.2, 6.6, ink.snow) + box(end - 30, 2, 30.2, 1.2, '#106DFF') + windows
    );
  });
  const y = HORIZON;
  const head = `<path fill="${ink.snow}" d="M${nose - 12.2} ${y - 1.6}V${y - 8.2}C${nose - 5} ${y - 8.2} ${nose + 1} ${y - 4.6} ${nose + 2} ${y - 1.6}Z"/><path fill="${ink.deep}" d="M${nose - 6} ${y - 6.9}C${nose - 3} ${y - 6} ${nose - 1.4} ${y - 5} ${nose - 0.6} ${y - 4.4}H${nose - 5}Z"/>`;
  const arches = Array.from(
    { length: 20 },
    (_, index) => `M${index * 20 + 2} ${y + 12}V${y + 9}a8 6 0 0 1 16 0V${y + 12}Z`,
  ).join('');
  return `<path fill="${ink.deep}" fill-rule="evenodd" d="M0 ${y - 1}H${WIDTH}V${y + 12}H0Z${arches}"/>${box(0, 0.6, WIDTH, 1, ink.far)}${cars.join('')}${head}`;
}

const railway = drawRailway();

/** Light on the water, under the sun or the moon. */
const glitter = (x: number) =>
  Array.from({ length: 13 }, (_, index) => {
    const half = 5 + ((index * 11) % 14);
    return `<path d="M${x - half + ((index * 5) % 7)} ${HORIZON + 17 + index * 5.5}h${half * 2}"/>`;
  }).join('');

const ripples = Array.from({ length: 34 }, (_, index) => {
  const depth = 16 + ((index * 37) % 92);
  const long = 8 + ((index * 13) % 22);
  return `<path d="M${(index * 71) % WIDTH} ${HORIZON + depth}h${long}"/>`;
}).join('');

/** Sky, place and railway, and all of it once more in the water, which is dark enough for a title. */
export function drawScene({
  sky,
  light = [300, 58],
  behind = hills([8, 16, 10, 20, 12, 18, 9], ink.far),
  landmark,
}: Place): string {
  const { colours, light: glow } = skies[sky];
  const stops = colours
    .map(
      (colour, index) => `<stop offset="${index / (colours.length - 1)}" stop-color="${colour}"/>`,
    )
    .join('');
  const [x, height] = light;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}">
<defs>
<linearGradient id="sky" x2="0" y2="1">${stops}</linearGradient>
<linearGradient id="water" x2="0" y2="1"><stop stop-color="#1B4393"/><stop offset=".4" stop-color="#0B2660"/><stop offset="1" stop-color="#04123A"/></linearGradient>
<radialGradient id="glow"><stop stop-color="${glow}" stop-opacity=".55"/><stop offset="1" stop-color="${glow}" stop-opacity="0"/></radialGradient>
<clipPath id="above"><rect width="${WIDTH}" height="${HORIZON}"/></clipPath>
</defs>
<rect width="${WIDTH}" height="${HORIZON}" fill="url(#sky)"/>
${sky === 'night' ? stars : ''}
<circle cx="${x}" cy="${HORIZON - height}" r="62" fill="url(#glow)"/>${disc(x, height, 15, glow)}
<g id="place" clip-path="url(#above)"><g opacity=".62">${behind}</g>${landmark}</g>
<rect y="${HORIZON}" width="${WIDTH}" height="${HEIGHT - HORIZON}" fill="url(#water)"/>
<use href="#place" transform="matrix(1 0 0 -.72 0 ${HORIZON * 1.72 + 8})" opacity=".26"/>
<g stroke="${glow}" stroke-width="1.1" stroke-linecap="round" opacity=".3">${ripples}${glitter(x)}</g>
${railway}
</svg>`;
}
