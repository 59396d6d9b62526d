/*
 * Builds the SVG markup for Dutch city, harbour, airport and countryside scenes, drawn in metres
 * with the ground at 0 and y pointing up. Functions draw the parts that recur with other sizes or
 * positions, while fixed parts are strings made once at load. The exported record joins them from
 * back to front, so the order of its terms decides what hides what. The terminal and control tower
 * are exported for another country's airport as well, so a change to them shows in both.
 */
import type { Place } from '../scene';
import {
  area,
  at,
  box,
  brick,
  chance,
  clock,
  cupola,
  disc,
  gold,
  INK,
  LAMP,
  line,
  many,
  rose,
  sand,
  shape,
  slate,
  tower,
  wall,
  white,
  windows,
  HAZE,
} from '../shapes';
import type { Material } from '../shapes';
import { EDGE, hills, plane, skyline, street, trees } from '../town';

/**
 * Each name needs a drawing in the `tops` record, which the compiler enforces.
 */
type Gable = 'steps' | 'neck' | 'bell';

/** A canal house with white windows and a hoisting beam. */
function canalHouse(x: number, wide: number, high: number, colour: Material, gable: Gable): string {
  const middle = x + wide / 2;
  // Leaves space under the gable: a house 78 high gets floor(56 / 19) = 2 rows, one 92 high gets
  // 3.
  const rows = Math.floor((high - 22) / 19);
  // All three gables are built on every call and one is picked by name. Each starts at the top of
  // the wall, so it adds to the given height.
  const tops: Record<Gable, string> = {
    steps: many(5, step => {
      // Every step loses 19% of the full half width: a house 42 wide goes 21, 17.01, 13.02, 9.03,
      // 5.04.
      const half = (wide / 2) * (1 - step * 0.19);
      // Steps rise by 6 but are 6.2 high, so they overlap without a seam. The white coping sticks
      // out 0.6 on both sides.
      return (
        wall(middle - half, high + step * 6, half * 2, 6.2, colour) +
        box(middle - half - 0.6, high + step * 6 + 5.2, half * 2 + 1.2, 1.4, white.plain)
      );
    }),
    neck:
      area(
        `M${x} ${high}C${x + 4} ${high + 1} ${x + wide * 0.27} ${high + 5} ${x + wide * 0.27} ${high + 15}V${high + 26}H${x + wide * 0.73}V${high + 15}C${x + wide * 0.73} ${high + 5} ${x + wide - 4} ${high + 1} ${x + wide} ${high}Z`,
        colour.plain,
      ) +
      line(
        `M${x} ${high}C${x + 4} ${high + 1} ${x + wide * 0.27} ${high + 5} ${x + wide * 0.27} ${high + 15}V${high + 26}M${x + wide * 0.73} ${high + 26}V${high + 15}C${x + wide * 0.73} ${high + 5} ${x + wide - 4} ${high + 1} ${x + wide} ${high}`,
        white.plain,
        2,
      ) +
      shape(
        `${x + wide * 0.2},${high + 26} ${middle},${high + 34} ${x + wide * 0.8},${high + 26}`,
        white.lit,
      ),
    bell:
      area(
        `M${x} ${high}C${x + wide * 0.1} ${high + 6} ${x + wide * 0.2} ${high + 12} ${x + wide * 0.24} ${high + 20}C${x + wide * 0.3} ${high + 32} ${x + wide * 0.7} ${high + 32} ${x + wide * 0.76} ${high + 20}C${x + wide * 0.8} ${high + 12} ${x + wide * 0.9} ${high + 6} ${x + wide} ${high}Z`,
        colour.plain,
      ) +
      line(
        `M${x} ${high}C${x + wide * 0.1} ${high + 6} ${x + wide * 0.2} ${high + 12} ${x + wide * 0.24} ${high + 20}C${x + wide * 0.3} ${high + 32} ${x + wide * 0.7} ${high + 32} ${x + wide * 0.76} ${high + 20}C${x + wide * 0.8} ${high + 12} ${x + wide * 0.9} ${high + 6} ${x + wide} ${high}`,
        white.plain,
        2,
      ),
  };
  // The hatch and beam come last because they lie over the gable. The `h0` segment has no length,
  // but its round cap still draws a dot.
  return (
    wall(x, 0, wide, high, colour) +
    tops[gable] +
    many(rows * 3, index => {
      // Positions scale with the house while panes keep a fixed width. At 40 wide they start at
      // 5.2, 16 and 26.8 from the left edge.
      const pane = x + wide * 0.13 + (index % 3) * wide * 0.27;
      const y = 20 + Math.floor(index / 3) * 19;
      // The white box is larger by 1 on each side and shows as a frame. Whether a pane is lit
      // depends on its index and the house's x, so it is the same at every run but changes when
      // the house is moved.
      return (
        box(pane - 1, y - 1, 7.4, 13.4, white.plain) +
        box(pane, y, 5.4, 11.4, chance(index + x) > 0.4 ? LAMP : slate.plain) +
        box(pane, y + 6, 5.4, 0.9, white.plain)
      );
    }) +
    box(middle - 3.4, high + 4, 6.8, 9, INK) +
    line(`M${middle} ${high + 16}h0M${middle} ${high + 16}v-3`, INK, 1.6)
  );
}

/**
 * Every tier starts narrower than the ledge it stands on and at the same height: 117, 142, 161,
 * 173. The gold top begins at 185, one below the top of the cupola, to avoid a gap.
 */
const westerTower =
  tower(0, '15,0 15,112 17,113 17,117', brick) +
  clock(0, 102, 8) +
  tower(0, '12,117 12,138 14,139 14,142', sand) +
  many(2, index => box(index * 12 - 9, 120, 6, 15, INK)) +
  tower(0, '9,142 9,158 11,159 11,161', sand) +
  many(2, index => box(index * 9 - 6.5, 145, 4, 11, INK)) +
  tower(0, '6.5,161 6.5,172 8,173', sand) +
  cupola(0, 173, 8.5, 13, slate) +
  tower(0, '3,185 4,189 1,192 0.7,206', gold);

/**
 * Drawn around x = 0 with its foot at height 0 and then scaled, so any size still stands on the
 * ground. At 0.86 the hub drops from 92 to about 79.
 */
const windmill = (x: number, size: number) => {
  const sails = many(4, index => {
    // Starting at 24 degrees tilts the cross. The lowest arm, at 204 degrees, ends about 24 above
    // the ground.
    const turn = 24 + index * 90;
    // Each sail is drawn pointing up from the origin. SVG applies the rotation before the move to
    // height 92, so it turns around the hub.
    return `<g transform="translate(0 92) rotate(${turn})">${box(-1.4, 0, 2.8, 74, INK)}${box(1.4, 14, 13, 58, white.plain)}${many(6, bar => box(1.4, 14 + bar * 11, 13, 1.2, '#8FA6E4'))}${box(8, 14, 1, 58, '#8FA6E4')}</g>`;
  });
  // The sails follow the cap and so pass in front of it, and the gold disc then covers the point
  // where they meet.
  return at(
    x,
    0,
    tower(0, '25,0 23,26', sand) +
      tower(0, '21,26 14,88', brick) +
      box(-30, 26, 60, 2.6, INK) +
      many(12, index => box(index * 5.2 - 29, 28, 1, 6, INK)) +
      box(-30, 34, 60, 1.2, INK) +
      windows(-4, 44, 1, 2, { rise: 18, wide: 8, high: 9 }) +
      box(-6, 0, 12, 18, INK) +
      cupola(0, 87, 16, 18, slate) +
      sails +
      disc(0, 92, 4, gold.plain),
    size,
  );
};

/**
 * Rows go from back to front, each 4 lower and 5 further right, so nearer flowers overlap those
 * behind. The list has one colour per row; a sixth row would fall back to the lamp colour.
 */
const tulips = many(5, row =>
  many(96, index =>
    disc(
      index * 12 - EDGE + row * 5,
      20 - row * 4,
      2.6,
      ['#FF8CDF', '#FFC305', '#F0323B', '#FFFFFF', '#F79DB0'][row] ?? LAMP,
    ),
  ),
);

/**
 * The two arguments set the ends of the deck, while the pylon stays near x = 0. Cables are drawn
 * before the pylon, which hides their upper ends, and the deck passes in front of its feet.
 */
const erasmusBridge = (from: number, to: number) =>
  many(15, index => line(`M6 ${176 - index * 3.4}L${44 + index * 15} 25`, white.lit, 0.9)) +
  many(3, index => line(`M6 ${174 - index * 4}L-84 25`, white.lit, 1.5)) +
  shape('-26,14 -8,14 -2,72 12,182 5,182 -14,76', white.plain) +
  shape('-14,14 -8,14 -2,72 12,182 9,182 -8,74', white.lit) +
  shape('-26,14 -22,14 -11,76 6,182 5,182 -14,76', white.shade) +
  box(from, 20, to - from, 5, white.shade) +
  box(from, 24, to - from, 1.6, white.lit) +
  many(
    30,
    index =>
      box(index * 33 - 490, 25, 0.9, 8, white.plain) + disc(index * 33 - 489.5, 33.5, 1.2, LAMP),
  );

/**
 * Windows start at 32, above the bridge deck that crosses in front. Their number follows from the
 * size: 36 by 128 gives floor(28 / 6.4) = 4 columns and floor(92 / 9) = 10 rows.
 */
const block = (x: number, wide: number, high: number, colour: Material) =>
  wall(x, 0, wide, high, colour) +
  windows(x + 4, 32, Math.floor((wide - 8) / 6.4), Math.floor((high - 36) / 9), {
    gap: 6.4,
    rise: 9,
    wide: 3.6,
    high: 4.6,
    dark: colour.shade,
  });

/**
 * Upper parts are measured down from `high`, which must exceed 50 to keep the shaft's heights
 * rising. The mast ends at high + 18, so 132 gives 150 in total. The window bars fan out from 13.2
 * to 16 to follow the slanted glass.
 */
export const controlTower = (x: number, high: number): string =>
  tower(x, `8,0 5.5,20 5,${high - 30} 9,${high - 20}`, white) +
  tower(x, `13,${high - 20} 17,${high - 6} 15,${high - 4}`, gold) +
  many(5, index =>
    line(`M${x + index * 6.6 - 13.2} ${high - 19}L${x + index * 8 - 16} ${high - 6}`, INK, 0.9),
  ) +
  box(x - 18, high - 21, 36, 2.2, slate.shade) +
  tower(x, `17,${high - 5} 12,${high + 1} 2,${high + 3} 1,${high + 4} 0.6,${high + 18}`, slate);

/**
 * The roof extends 8 past both ends and 7 above `high`, so neighbours need that room. Panes are
 * counted to fit: 460 long gives floor(454 / 9) = 50. Their height is high - 20, so `high` must be
 * above 20.
 */
export const terminal = (from: number, to: number, high: number): string =>
  wall(from, 0, to - from, high, white) +
  many(Math.floor((to - from - 6) / 9), index =>
    box(from + 4 + index * 9, 15, 7, high - 20, index % 4 === 3 ? '#8FA6E4' : LAMP),
  ) +
  shape(
    `${from - 8},${high} ${from},${high + 7} ${to},${high + 7} ${to + 8},${high}`,
    slate.plain,
  ) +
  box(from - 8, high - 0.8, to - from + 16, 1.8, slate.lit);

/**
 * In Amsterdam each house starts where the previous one ends, as in -197 + 40 = -157, so changing
 * a width means shifting the houses after it. The church tower is listed first and rises from
 * behind them. Fields and tulips come last and cover the lowest 24 of what stands there.
 */
export const netherlands = {
  amsterdam: {
    sky: 'evening',
    light: [112, 128],
    behind: skyline(50, HAZE),
    landmark:
      at(-22, 0, westerTower) +
      street(-EDGE, -196, 68, ['bell', 'steps'], 34) +
      street(196, EDGE, 68, ['steps', 'bell'], 34) +
      canalHouse(-197, 40, 78, rose, 'bell') +
      canalHouse(-157, 38, 92, slate, 'neck') +
      canalHouse(-119, 42, 76, sand, 'steps') +
      canalHouse(-77, 36, 88, brick, 'bell') +
      canalHouse(-41, 40, 70, rose, 'neck') +
      canalHouse(-1, 38, 84, slate, 'steps') +
      canalHouse(37, 42, 74, brick, 'neck') +
      canalHouse(79, 38, 90, sand, 'bell') +
      canalHouse(117, 40, 78, slate, 'steps') +
      canalHouse(157, 40, 88, rose, 'neck') +
      trees(-180, -150, 26) +
      trees(146, 176, 26),
    attraction:
      at(-6, 0, westerTower, 0.9) +
      canalHouse(-92, 38, 78, rose, 'bell') +
      canalHouse(-54, 40, 66, sand, 'steps') +
      canalHouse(-14, 36, 80, slate, 'neck') +
      canalHouse(22, 40, 66, brick, 'bell') +
      canalHouse(62, 34, 80, rose, 'steps'),
  },
  rotterdam: {
    sky: 'evening',
    light: [44, 74],
    behind: skyline(66, HAZE),
    landmark:
      block(78, 36, 128, slate) +
      block(108, 30, 104, brick) +
      block(134, 40, 146, slate) +
      block(178, 34, 92, rose) +
      block(226, 40, 120, slate) +
      block(-170, 34, 62, slate) +
      block(-210, 34, 84, brick) +
      block(-300, 44, 70, slate) +
      erasmusBridge(-EDGE, EDGE),
    attraction: block(40, 30, 104, slate) + block(66, 30, 82, rose) + erasmusBridge(-100, 120),
  },
  schiphol: {
    sky: 'morning',
    light: [112, 92],
    behind: hills([16, 22, 14, 24, 18, 20, 14], HAZE),
    landmark:
      windmill(-112, 0.86) +
      terminal(52, EDGE, 40) +
      trees(-EDGE, -40, 22) +
      controlTower(4, 140) +
      plane(-62, 160, 1.1) +
      box(-EDGE, 0, 2 * EDGE, 24, '#14707A') +
      tulips,
  },
  anyNetherlands: {
    sky: 'morning',
    light: [104, 92],
    behind: hills([16, 24, 14, 26, 18, 22, 14], HAZE),
    landmark:
      trees(-EDGE, EDGE, 20) +
      windmill(-24, 1.06) +
      windmill(-190, 0.7) +
      windmill(210, 0.6) +
      box(-EDGE, 0, 2 * EDGE, 24, '#14707A') +
      tulips,
  },
} satisfies Record<string, Place>;
