import { stars, train } from './scene';
import { at, box, fade, many, sun } from './shapes';
import type { Material } from './shapes';
import { EDGE, hills, pines } from './town';

const width = 390;
const height = 210;

type TimeOfDay = {
  /** From the top to the horizon. */
  sky: string[];
  light: { x: number; y: number; colour: string };
  /** The hills, from the farthest to the nearest. */
  land: [string, string, string, string];
  viaduct: { lit: string; plain: string };
  trees: Material;
  /** The colour that continues below the picture. */
  ground: string;
  hasStars?: boolean;
};

/**
 * The same valley at different times of day: one for each club tier, and one for the club itself.
 */
const timesOfDay = {
  club: {
    sky: ['#0A2A78', '#2F3F9F', '#7A4FA8', '#E58BA6'],
    light: { x: 150, y: 30, colour: '#FFE6A8' },
    land: ['#7C6CC4', '#5A57B4', '#33459A', '#12357F'],
    viaduct: { plain: '#0D2460', lit: '#7C93DC' },
    trees: { lit: '#1F418F', plain: '#122C6B', shade: '#0A1F56' },
    ground: '#00286A',
  },
  ambrelle: {
    sky: ['#2C7BFF', '#7FB4FF', '#CFE4FF', '#FFF1D6'],
    light: { x: 96, y: 40, colour: '#FFF8E2' },
    land: ['#A9CBFF', '#74A8FA', '#3F84F5', '#1D6CF0'],
    viaduct: { plain: '#F3F7FF', lit: '#FFFFFF' },
    trees: { lit: '#2F7CF4', plain: '#0D57CC', shade: '#0A4199' },
    ground: '#106DFF',
  },
  dorance: {
    sky: ['#5B1F62', '#A2417F', '#E87C9A', '#FFC08F'],
    light: { x: 96, y: 22, colour: '#FFE6A8' },
    land: ['#D987A6', '#B9618F', '#94447D', '#7A2F6B'],
    viaduct: { plain: '#5A1E55', lit: '#E79BB2' },
    trees: { lit: '#7E3470', plain: '#5A1E55', shade: '#3F1140' },
    ground: '#A45086',
  },
  velline: {
    sky: ['#F7C65A', '#FBDB90', '#FDEBC0', '#FFF8E6'],
    light: { x: 96, y: 62, colour: '#FFFFFF' },
    land: ['#F3D9A0', '#EBC67C', '#DDAE5A', '#E9CB8C'],
    viaduct: { plain: '#B98036', lit: '#FFF3D0' },
    trees: { lit: '#C99645', plain: '#A87430', shade: '#8A5C22' },
    ground: '#FCF5D8',
  },
  sorane: {
    sky: ['#0B0D1C', '#1B2144', '#3B4273', '#7C7AA6'],
    light: { x: 96, y: 58, colour: '#FCF5D8' },
    land: ['#4C5184', '#353A66', '#262A4A', '#1E2036'],
    viaduct: { plain: '#12131F', lit: '#A9A6C9' },
    trees: { lit: '#23263F', plain: '#15172A', shade: '#0E0F1C' },
    ground: '#1C1C1A',
    hasStars: true,
  },
} satisfies Record<string, TimeOfDay>;

/** High arches across the whole valley. */
const viaduct = ({ plain, lit }: TimeOfDay['viaduct']) =>
  `<path fill="${plain}" fill-rule="evenodd" d="M${-EDGE} -90V0H${EDGE}V-90Z${many(
    38,
    index => `M${index * 30 - EDGE + 3} -91V-16a12 11 0 0 0 24 0V-91Z`,
  )}"/>` +
  many(38, index => box(index * 30 - EDGE + 1, -90, 1.6, 78, lit)) +
  box(-EDGE, -1.5, 2 * EDGE, 2.6, lit);

/**
 * The distance of the rails from the upper edge. By default they are in the middle, since cards
 * cover the lower part.
 */
export function drawValley(time: keyof typeof timesOfDay, rails = 104): string {
  const {
    sky,
    light,
    land,
    viaduct: bridge,
    trees,
    ground,
    hasStars,
  }: TimeOfDay = timesOfDay[time];
  const scale = 0.82;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<defs>
${fade('sky', sky)}
<linearGradient id="ground" x2="0" y2="1"><stop stop-color="${ground}" stop-opacity="0"/><stop offset="1" stop-color="${ground}"/></linearGradient>
</defs>
<rect width="${width}" height="${rails + 12}" fill="url(#sky)"/>
<g transform="translate(${width / 2} ${rails}) scale(${scale} ${-scale})">
${hasStars ? `<g transform="translate(0 -60)">${stars}</g>` : ''}
${sun(light.x, light.y, light.colour, 0.76)}
<g transform="translate(0 -20)">${hills([70, 46, 84, 50, 62, 40, 74, 52, 90], land[0])}${hills([30, 52, 34, 60, 30, 26, 48, 66, 40], land[1])}${box(-EDGE, -120, 2 * EDGE, 121, land[1])}</g>
<g transform="translate(0 -130)">${hills([124, 112, 96, 116, 108, 92, 112, 128, 120], land[2])}</g>
${viaduct(bridge)}${at(104, 0, train)}
<g transform="translate(0 -74)">${pines(-EDGE, -110, 40, trees)}${pines(130, EDGE, 40, trees)}</g>
<g transform="translate(0 -130)">${hills([104, 116, 86, 64, 40, 52, 80, 112, 96], land[3])}</g>
</g>
<rect y="${rails + 16}" width="${width}" height="${height - rails - 16}" fill="url(#ground)"/>
</svg>`;
}
