/** The artwork of the five club cards. The card itself provides the background colour. */
export const CARD_WIDTH = 358;
/**
 * `TierCardArt` uses both sizes as its view box, and a `band` runs from y = 96 at the bottom up to
 * y = 0, so the shapes below are measured in these units.
 */
export const CARD_HEIGHT = 96;

/**
 * Shapes are painted in array order, so a later one covers an earlier one. `TierCardArt` uses
 * `path` as the React key, so no two shapes of one tier may have the same path. In an eight-digit
 * colour the last two digits are the opacity: `14` is 20 of 255, about 8%.
 */
type Shape = { path: string; colour: string };

/**
 * Keeps one decimal, so that the long path strings stay short: 12.34 becomes 12.3.
 */
const round = (value: number) => Math.round(value * 10) / 10;

/** The brand's star as a single path, since a card contains dozens of them. */
const star = (x: number, y: number, radius: number): string =>
  Array.from({ length: 6 }, (_, blade) => {
    // Six blades, 60 degrees apart; the first points straight up.
    const turn = (blade * Math.PI) / 3;
    // Turns a point of the upright blade into card coordinates. `along` runs outwards from the
    // centre and `across` sideways, both as fractions of the radius. In `star(58, 50, 62)` the
    // first blade's tip, `point(0, 1)`, lands on 58 -12, so it is cut off by the card's upper
    // edge.
    const point = (across: number, along: number) =>
      `${round(x + radius * (across * Math.cos(turn) + along * Math.sin(turn)))} ${round(y + radius * (across * Math.sin(turn) - along * Math.cos(turn)))}`;
    // Starts a fifth of the radius from the centre, goes straight to the tip and curves back on
    // one side only, which gives the blades their twist.
    return `M${point(0, 0.2)}L${point(0, 1)}Q${point(0.52, 0.3)} ${point(0, 0.2)}Z`;
  }).join('');

/** A band of light across the card, slanted like the brand's star. */
const band = (from: number, wide: number): string =>
  `M${from} ${CARD_HEIGHT}L${from + 58} 0H${from + 58 + wide}L${from + wide} ${CARD_HEIGHT}Z`;

/**
 * Two circles in one path. The outer one runs in the opposite direction to the inner one, so the
 * default fill rule leaves the middle empty; with equal directions the ring would become a disc.
 * This also holds when several rings are joined into one path, as in Tier3.
 */
const ring = (x: number, y: number, radius: number, line: number): string => {
  // The line lies inside the radius: a ring of 60 with a line of 1.2 has an inner radius of 58.8.
  const inner = radius - line;
  return `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0M${x - inner} ${y}a${inner} ${inner} 0 1 1 ${2 * inner} 0a${inner} ${inner} 0 1 1 ${-2 * inner} 0`;
};

/** Small stars, placed where there is no text. */
const sky = (count: number): string =>
  Array.from({ length: count }, (_, index) =>
    star(
      round(4 + ((index * 61.8) % 100) * 2.3),
      round(6 + ((index * 37.7) % 84)),
      1.4 + ((index * 7) % 5) * 0.7,
    ),
  ).join('');

/** Fine rays that taper to a point. */
const rays = (x: number, y: number, count: number): string =>
  Array.from({ length: count }, (_, index) => {
    // Spreads the rays evenly: 72 of them are 5 degrees apart, 36 are 10.
    const turn = (index * 2 * Math.PI) / count;
    // The ray's direction with length 1. `(-dy, dx)` is at right angles to it and gives the width
    // of the base.
    const [dx, dy] = [Math.cos(turn), Math.sin(turn)];
    // Half the width of a ray at its base, which is 1.4 wide in all.
    const side = 0.7;
    // A thin triangle with its base 48 from the centre, just outside the ring of 43 in Tier4 and
    // Tier5, and its point at 170. The first ray of `rays(58, 48, 72)` goes from 106 48.7 to 228
    // 48 and back to 106 47.3.
    return `M${round(x + dx * 48 - dy * side)} ${round(y + dy * 48 + dx * side)}L${round(x + dx * 170)} ${round(y + dy * 170)}L${round(x + dx * 48 + dy * side)} ${round(y + dy * 48 - dx * side)}Z`;
  }).join('');

/** The higher the tier, the richer the pattern. */
export const tierCards = {
  Tier1: [
    { path: band(-40, 150), colour: '#FFFFFF14' },
    { path: band(10, 60), colour: '#FFFFFF14' },
    { path: star(58, 50, 62), colour: '#FFFFFF2E' },
  ],
  Tier2: [
    { path: band(-40, 150), colour: '#FF8CDF1F' },
    { path: band(24, 76), colour: '#FF8CDF2B' },
    { path: band(150, 26), colour: '#FF8CDF1F' },
    { path: star(58, 50, 62), colour: '#FF8CDF66' },
    { path: star(58, 50, 34), colour: '#FCF5D8' },
  ],
  Tier3: [
    { path: band(-40, 150), colour: '#FCF5D814' },
    { path: band(24, 76), colour: '#FCF5D81A' },
    {
      path: ring(58, 48, 60, 1.2) + ring(58, 48, 76, 1.2) + ring(58, 48, 92, 1.2),
      colour: '#FFC30599',
    },
    { path: star(58, 48, 52), colour: '#FCF5D8' },
    { path: star(58, 48, 26), colour: '#FFC305' },
  ],
  Tier4: [
    { path: band(-40, 150), colour: '#FCF5D80F' },
    { path: rays(58, 48, 72), colour: '#E9C46A80' },
    { path: ring(58, 48, 43, 1.4), colour: '#E9C46A' },
    { path: star(58, 48, 36), colour: '#FCF5D8' },
    { path: star(58, 48, 18), colour: '#D9A93C' },
  ],
  Tier5: [
    { path: band(-70, 120), colour: '#7D055266' },
    { path: band(20, 90), colour: '#106DFF40' },
    { path: band(92, 70), colour: '#04CD7926' },
    { path: sky(54), colour: '#FCF5D8CC' },
    { path: rays(58, 48, 36), colour: '#E9C46A55' },
    { path: 'M15 48a43 43 0 1 0 86 0a43 43 0 1 0 -86 0', colour: '#0A1440' },
    { path: ring(58, 48, 43, 1.4) + ring(58, 48, 39, 0.7), colour: '#FFD878' },
    { path: star(58, 48, 36), colour: '#FFD878' },
    { path: star(58, 48, 20), colour: '#FFFFFF' },
  ],
} satisfies Record<string, Shape[]>;
