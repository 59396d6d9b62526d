/*
 * Builds the backgrounds and the logos of the club levels as SVG texts, all when the module loads.
 * A background is a gradient with slanted bands of light, and a logo is the brand's star above a
 * name. Both exports map a path in src/assets to its drawing, and `scripts/scenes.ts` has them
 * painted. Keys of the tables become file names, so renaming one renames a picture.
 */
import { STAR_BLADE, STAR_GRID, STAR_TURNS } from '../../src/assets/brand/logo';
import { fade } from './shapes';

/** The size of a phone in portrait mode. The cards are stretched to fit other windows. */
const WIDTH = 390;
const HEIGHT = 844;

type Card = {
  /** From top to bottom. */
  ground: string[];
  /** The bands of light across it. The last one is the brightest. */
  light: string;
};

/** No circles or letters, since the cards are stretched. */
function drawCard({ ground, light }: Card): string {
  // Each row is the left end at the lower edge, the width and the opacity. A band moves 250 points
  // to the right on its way up: `[60, 190, 0.12]` covers 60 to 250 at the bottom and 310 to 500 at
  // the top, where the SVG cuts it at 390. The defaults never apply, since every row has three
  // numbers.
  const bands = [
    [-260, 210, 0.16],
    [-150, 120, 0.14],
    [60, 190, 0.12],
    [150, 60, 0.2],
    [330, 160, 0.14],
    [390, 70, 0.16],
  ]
    .map(
      ([from = 0, wide = 0, strength]) =>
        `<path fill="${light}" fill-opacity="${strength}" d="M${from} ${HEIGHT}L${from + 250} 0H${from + 250 + wide}L${from + wide} ${HEIGHT}Z"/>`,
    )
    .join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}">
${fade('ground', ground)}
<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#ground)"/>${bands}</svg>`;
}

/**
 * Turns one blade around the middle of its grid. `drawLogo` puts that middle at 102 + 0.375 ×
 * STAR_GRID, so another grid needs another `translate` to stay above the text at 120.
 */
const star = (colour: string) =>
  STAR_TURNS.map(
    turn =>
      `<path fill="${colour}" d="${STAR_BLADE}" transform="rotate(${turn} ${STAR_GRID / 2} ${STAR_GRID / 2})"/>`,
  ).join('');

/** The name of a club level in the heading font, below the brand's star. */
const drawLogo = (name: string, colour: string, accent: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="84" viewBox="0 0 240 84">
<g transform="translate(102 0) scale(.75)">${star(accent)}</g>
<text x="120" y="74" text-anchor="middle" font-family="Fraunces" font-size="${name.length > 9 ? 32 : 40}" fill="${colour}">${name}</text>
</svg>`;

const fronts: Record<string, Card> = {
  clubCorvanta: { ground: ['#0D57CC', '#3D86FF', '#9FC5FF', '#CFE2FF'], light: '#FFFFFF' },
  ambrelle: { ground: ['#BBD7FF', '#8FBBFF', '#6FA6FF'], light: '#FFFFFF' },
  dorance: { ground: ['#5A1E55', '#94447D', '#C96B92'], light: '#FFC0A0' },
  velline: { ground: ['#FFF8E6', '#FCEBBE', '#F5CF7A'], light: '#FFFFFF' },
  altura: { ground: ['#0B0D1C', '#1C1C2E', '#34365E'], light: '#8C93E0' },
};

const backs: Record<string, Card> = {
  ambrelle: { ground: ['#0A4199', '#0D57CC', '#106DFF'], light: '#9FC5FF' },
  dorance: { ground: ['#3F1140', '#5A1E55', '#7A2F6B'], light: '#E87C9A' },
  velline: { ground: ['#FFF8E6', '#FBE6B4', '#F3CE80'], light: '#FFFFFF' },
  altura: { ground: ['#0B0D1C', '#17182A', '#24264A'], light: '#8C93E0' },
};

/**
 * Name, text colour and star colour. Names of more than 9 letters get the smaller font: "Club
 * Corvanta" has 13 and is set in 32, "Ambrelle" in 40.
 */
const names = {
  clubCorvanta: ['Club Corvanta', '#FFFFFF', '#FFC305'],
  ambrelle: ['Ambrelle', '#06183D', '#106DFF'],
  ambrelleBack: ['Ambrelle', '#FFFFFF', '#9FC5FF'],
  dorance: ['Dorance', '#FFFFFF', '#FFC08F'],
  doranceBack: ['Dorance', '#FFFFFF', '#FFC08F'],
  velline: ['Velline', '#06183D', '#C98A1B'],
  vellineBack: ['Velline', '#06183D', '#C98A1B'],
  altura: ['Altura', '#FCF5D8', '#E9C46A'],
  alturaBack: ['Altura', '#FCF5D8', '#E9C46A'],
} as const;

/** The fronts and backs of the older card. */
export const clubCards = Object.fromEntries([
  ...Object.entries(fronts).map(([tier, card]) => [`clubCorvanta/${tier}Bg.jpg`, drawCard(card)]),
  ...Object.entries(backs).map(([tier, card]) => [
    `clubCorvanta/${tier}BgBack.png`,
    drawCard(card),
  ]),
]);

/**
 * Keys have no extension, since `scripts/scenes.ts` adds the density and `.png` to them.
 */
export const clubLogos = Object.fromEntries(
  Object.entries(names).map(([file, [name, colour, accent]]) => [
    `clubCorvanta/${file}`,
    drawLogo(name, colour, accent),
  ]),
);
