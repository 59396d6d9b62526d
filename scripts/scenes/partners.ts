/*
 * Composes the pictures for the partners' cards from small shapes, each as one SVG text. The
 * scenes are strings, joined when the module loads, and `card` puts a sky and a sun behind them.
 * Within a scene, x counts from the middle and y upwards from the ground. Later pieces cover
 * earlier ones, so the order of the terms is the order from back to front. `scripts/scenes.ts`
 * saves the results as JPEGs named after the keys of `partners`.
 */
import { places } from './places';
import { skies } from './scene';
import {
  arcade,
  arch,
  area,
  at,
  box,
  brick,
  chance,
  clock,
  disc,
  dome,
  fade,
  gold,
  INK,
  LAMP,
  leaf,
  line,
  many,
  sand,
  shape,
  slate,
  stone,
  sun,
  wall,
  white,
  windows,
} from './shapes';
import { bushes, cypress, hills, skyline, street, tree } from './town';

/** The picture at the top of a partner's card. Its ground is 21 points above the lower edge. */
function card(sky: keyof typeof skies, [x, y]: readonly [number, number], scene: string): string {
  // The sky supplies both its gradient and the colour of the sun. A sun at `[0, 300]` has its
  // centre far above the picture, whose upper edge is at 126.
  const { colours, light } = skies[sky];
  // The `translate` and the negative scale turn SVG's downward y into an upward one. Visible are x
  // from -179 to 179 and y from -21 to 126: the lamp at (112, 36) lands at (291, 90). Text inside
  // the group would be upside down.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="358" height="147" viewBox="0 0 358 147">
<defs>${fade('sky', colours)}</defs>
<rect width="358" height="147" fill="url(#sky)"/>
<g transform="translate(179 126) scale(1 -1)">
${sun(x, y, light, 0.58)}
${scene}
</g>
</svg>`;
}

/**
 * Reaches one point beyond the left, right and lower edges, so that no sky shows there. Whatever
 * stands in front of the ground has to come after it.
 */
const floor = (colour: string) => box(-180, -22, 360, 22, colour);

/** The end of a large station hall, seen from the platforms. */
const stationHall =
  many(9, index => {
    // Nine arches from 206 down to 86, the radius of the brick wall that closes the hall.
    const radius = 206 - index * 15;
    // Strokes get thinner inwards, from 5.5 to 1.9, which makes the hall look deep. Heights are
    // 0.66 of the radius, so the outermost arch peaks at about 142 and the upper edge cuts it.
    // With y pointing up, the sweep flag 0 bends the arch upwards.
    return `<path fill="none" stroke="${index % 2 ? '#7FA4F2' : '#A9C4FA'}" stroke-width="${5.5 - index * 0.45}" d="M${-radius} 6A${radius} ${radius * 0.66} 0 0 0 ${radius} 6"/>`;
  }) +
  many(13, index => {
    // Divides the half circle into 14 parts and leaves out both ends, which would lie flat along
    // the ground. The middle one, index 6, is upright.
    const turn = (Math.PI * (index + 1)) / 14;
    // The same 0.66 as in the arches, so that the ribs follow their flattened shape. Change both
    // together.
    const [dx, dy] = [Math.cos(turn), Math.sin(turn) * 0.66];
    return line(`M${dx * 86} ${6 + dy * 86}L${dx * 208} ${6 + dy * 208}`, '#8FB0F5', 1.1);
  }) +
  area('M-86 0V6A86 57 0 0 0 86 6V0Z', brick.plain) +
  arcade(-66, 0, 3, 15, 9, 26) +
  arcade(36, 0, 3, 15, 9, 26) +
  box(-80, 29, 160, 2, sand.plain) +
  disc(0, 40, 15.5, gold.plain) +
  clock(0, 40, 13.5) +
  arch(0, 0, 26, 22, '#FFF0C0') +
  floor('#3D4FA6') +
  shape('-180,-22 -174,-4 -84,-4 -64,-22', '#2B3A8C') +
  area('M-166 -14V28Q-166 48 -129 48T-92 28V-14Z', white.plain) +
  area('M-108 44Q-92 40 -92 28V-14H-104Z', white.lit) +
  area('M-157 18L-152 36Q-148 41 -129 41T-106 36L-101 18Z', INK) +
  area('M-120 41Q-108 40 -106 36L-101 18H-112Z', '#2B4C9B') +
  box(-166, 2, 74, 6, '#106DFF') +
  [-156, -102].map(x => disc(x, 12, 3.4, LAMP)).join('') +
  box(-166, -16, 74, 5, INK) +
  wall(92, 0, 88, 40, stone) +
  many(3, index =>
    at(
      96 + index * 28,
      0,
      box(0, 2, 23, 22, LAMP) +
        many(5, stripe =>
          shape(
            `${stripe * 5 - 1},30 ${stripe * 5 + 4},30 ${stripe * 5 + 3},22 ${stripe * 5 - 2},22`,
            stripe % 2 ? white.lit : (['#CE6590', '#106DFF', '#086264'][index] ?? INK),
          ),
        ) +
        box(3, 2, 7, 12, ['#8A3B7A', '#21458F', '#2C8F8B'][index] ?? INK) +
        box(13, 2, 6, 9, '#F79DB0'),
    ),
  ) +
  box(92, 33, 88, 4, slate.plain) +
  many(3, index => {
    // Three figures at 18, 44 and 70, each with a case to its right. They stand at -8, on the
    // floor drawn before them.
    const x = 18 + index * 26;
    return (
      disc(x, 10, 3, INK) +
      area(`M${x - 4} -8V3a4 4 0 0 0 8 0V-8Z`, ['#7D0552', '#106DFF', '#FFC305'][index] ?? INK) +
      box(x + 5, -8, 5, 8, ['#FFC305', '#CE6590', '#00286A'][index] ?? INK)
    );
  });

/** Things to do at a weekend, next to each other. */
const landmarks =
  at(0, 0, skyline(40, '#8A6CC0'), 0.8) +
  street(-190, -150, 22, ['pitched'], 14) +
  at(-124, 0, places.london.attraction, 0.5) +
  at(-34, 0, places.paris.attraction, 0.58) +
  at(46, 0, places.brussels.attraction, 0.5) +
  at(130, 0, places.disneyland.attraction, 0.46) +
  bushes(-190, 190, 6, leaf.plain) +
  floor(leaf.plain);

/**
 * From back to front: hills, sea with glints, the green coast, the road and the car. The glints
 * take `chance` at `index` and at `index + 5`, so that a line's height doesn't simply follow its
 * place. The car is moved down by 10, so its wheels, with centres at 6 and a radius of 10, touch
 * the road at -14. Dashes are 22 wide and repeat every 42 points.
 */
const coastRoad =
  hills([40, 62, 44, 70, 50, 40, 30, 20], '#6F8FE0') +
  box(-180, -22, 360, 42, '#2E6BD8') +
  many(12, index =>
    line(`M${chance(index) * 200 - 20} ${2 + chance(index + 5) * 15}h${8 + index}`, '#BFD3F7', 1),
  ) +
  area('M-180 44C-120 46 -90 34 -60 20S-10 2 40 -22H-180Z', leaf.lit) +
  area('M-180 30C-130 32 -100 22 -76 10S-40 -10 -20 -22H-180Z', leaf.plain) +
  cypress(-150, 30, 44) +
  cypress(-134, 28, 34) +
  tree(-100, 40) +
  wall(-126, 26, 20, 14, sand) +
  shape('-129,40 -116,48 -103,40', '#D2607E') +
  box(-180, -22, 360, 20, '#3B4178') +
  box(-180, -3, 360, 2.4, white.plain) +
  many(9, index => box(index * 42 - 176, -13, 22, 2, white.lit)) +
  at(
    36,
    -10,
    area(
      'M-52 6C-52 14 -46 17 -36 18L-20 32Q-17 35 -12 35H12Q18 35 22 31L34 19L50 16Q56 14 56 6Z',
      '#D8405F',
    ) +
      area('M30 22L34 19L50 16Q56 14 56 6H38Z', '#FF8A84') +
      area(
        'M-27 19L-16 30Q-14 31.5 -11 31.5H-1V19ZM3 19V31.5H11Q15 31.5 18 28.5L26 19Z',
        '#D1EFFF',
      ) +
      box(-52, 5, 108, 3.4, '#A82A52') +
      disc(51, 12, 2.6, LAMP) +
      [-29, 34].map(x => disc(x, 6, 10, INK) + disc(x, 6, 4.6, white.plain)).join(''),
  );

/**
 * The sills repeat every 14 points like the `gap` of the windows, and start 2 points further left
 * because they are 12 wide instead of 8. Change these numbers together. In `#FFD87844` the last
 * two digits are the opacity, about a quarter, for the glow around each lamp. The carpet comes
 * after the floor, which would cover it.
 */
const hotel =
  skyline(44, '#4A5CB8') +
  wall(-78, 0, 156, 96, sand) +
  box(-82, 94, 164, 4, white.lit) +
  shape('-76,98 -68,112 68,112 76,98', slate.plain) +
  windows(-68, 38, 10, 3, { gap: 14, rise: 18, wide: 8, high: 11, dark: slate.plain }) +
  many(10, index => box(-70 + index * 14, 35.5, 12, 1.6, sand.shade)) +
  box(-82, 28, 164, 3, white.lit) +
  arcade(-62, 0, 3, 18, 11, 23) +
  arcade(26, 0, 3, 18, 11, 23) +
  arch(0, 0, 22, 26, '#FFF0C0') +
  area('M-20 26Q0 38 20 26V22H-20Z', '#7D0552') +
  shape('-7,0 7,0 12,-22 -12,-22', '#CE6590') +
  [-18, 18].map(x => box(x - 3, 0, 6, 5, brick.shade) + disc(x, 10, 6, leaf.lit)).join('') +
  [-112, 112]
    .map(x => line(`M${x} 0V34`, INK, 2) + disc(x, 36, 9, '#FFD87844') + disc(x, 36, 4.5, LAMP))
    .join('') +
  bushes(-190, -84, 8, leaf.plain) +
  bushes(88, 190, 8, leaf.plain) +
  floor('#1B2F78') +
  shape('-7,0 7,0 12,-22 -12,-22', '#CE6590');

/**
 * The plain SVG inside follows the upward y too: `rotate(8)` lifts the right side of the bank
 * card, and the first rectangle, 5 lower and 3 further right, is its shadow. The table reaches up
 * to 54, and its light edge lies across that line. In the cup, the dark ellipse comes after the
 * white rim and is smaller, which leaves the rim visible.
 */
const cardOnTable =
  box(-180, -22, 360, 150, '#FFD2B8') +
  dome(96, 60, 120, 90, '#FFE3CF') +
  box(-180, -22, 360, 76, '#B9618F') +
  box(-180, 52, 360, 3, '#E79BB2') +
  many(5, index => line(`M-180 ${index * 14 - 14}H180`, '#AA5585', 1.4)) +
  `<g transform="translate(-24 34) rotate(8)"><rect x="-67" y="-47" width="140" height="88" rx="8" fill="#7A3A6E"/><rect x="-70" y="-42" width="140" height="88" rx="8" fill="#00286A"/><path fill="#106DFF" d="M-20 46L-62 -42H-10L32 46Z"/><path fill="#2C7BFF" d="M32 46L-10 -42H8L50 46Z"/><rect x="-56" y="4" width="24" height="18" rx="3" fill="#FFC64A"/><path stroke="#D88A4A" stroke-width="1.2" d="M-56 13h24M-48 4v18M-40 4v18"/><path stroke="#FCF5D8" stroke-width="3" stroke-dasharray="14 6" d="M-56 -12h76"/><path stroke="#FCF5D8" stroke-width="2.4" d="M-56 -26h44"/><path fill="none" stroke="#FCF5D8" stroke-width="2.4" stroke-linecap="round" d="M46 -30q7 8 0 16M52 -33q10 11 0 22M58 -36q13 14 0 28"/></g>` +
  at(
    112,
    24,
    `<ellipse cx="0" cy="0" rx="46" ry="12" fill="#8A3B6E"/><ellipse cx="0" cy="3" rx="46" ry="12" fill="#FFFFFF"/><ellipse cx="0" cy="4" rx="30" ry="7" fill="#DDE6FC"/>` +
      area('M-26 44C-26 18 -18 6 0 6S26 18 26 44Z', white.plain) +
      area('M12 44C14 22 12 10 4 6C18 8 26 20 26 44Z', white.lit) +
      `<ellipse cx="0" cy="44" rx="26" ry="7" fill="#FFFFFF"/><ellipse cx="0" cy="43.5" rx="21" ry="5" fill="#8F4A3C"/><path fill="none" stroke="#FFFFFF" stroke-width="5" d="M26 36C42 38 40 18 22 20"/>`,
  );

/** By the names of the files in partnerOffers. */
export const partners = {
  london: card('morning', [0, 300], stationHall),
  paris: card('evening', [100, 78], landmarks),
  hertz: card('morning', [96, 76], coastRoad),
  accor: card('night', [128, 86], hotel),
  amex: card('morning', [0, 300], cardOnTable),
};
