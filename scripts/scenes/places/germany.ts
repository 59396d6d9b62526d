/*
 * Builds the SVG markup for a set of city scenes, drawn in metres with the ground at 0 and y
 * pointing up. Landmarks that need more than a few shapes are composed first, as strings or small
 * functions, and the exported record joins them with streets, trees and a hazy backdrop. Strings
 * are painted in the order they are joined, so a later part covers an earlier one. Everything is
 * evaluated while the module loads, so helpers must stand above their use, and the module that
 * supplies the terminal and control tower must not import this one.
 */
import type { Place } from '../scene';
import {
  arcade,
  arch,
  area,
  at,
  blue,
  box,
  brick,
  disc,
  gold,
  INK,
  LAMP,
  leaf,
  line,
  many,
  ring,
  rose,
  sand,
  shape,
  slate,
  stone,
  tower,
  wall,
  white,
  windows,
  HAZE,
} from '../shapes';
import { bushes, EDGE, hills, plane, skyline, street, trees } from '../town';
import { controlTower, terminal } from './netherlands';

/**
 * Stacks three tower profiles around x: the body up to 126, the corner pinnacles from 104 and the
 * spire from 126 to 208. Each starts where the body has a matching ledge, so a changed height must
 * be changed in its neighbours too.
 */
const cologneSpire = (x: number) =>
  tower(x, '20,0 20,60 18.5,62 18.5,104 17,106 17,126', stone) +
  arcade(x - 8, 16, 2, 16, 8, 40, INK) +
  arcade(x - 8, 66, 2, 16, 7, 36, INK) +
  arcade(x - 6, 107, 2, 12, 5, 16, INK) +
  box(x - 20.5, 60, 41, 2, stone.shade) +
  box(x - 19, 104, 38, 2, stone.shade) +
  [-17, 17].map(side => tower(x + side, '2.6,104 2.6,126 0,146', stone)).join('') +
  tower(x, '14.5,126 1.2,198 1,200 2.6,202 0.6,208', stone) +
  many(6, index => {
    // Shrinks with the spire so the bands stay inside its slope: at height 134 the band reaches
    // 12.5 and the spire about 13, at 186.5 they reach 2.5 and about 3.3.
    const half = 12.5 - index * 2;
    return line(`M${x - half} ${134 + index * 10.5}H${x + half}`, stone.shade, 1);
  });

/**
 * Three arches of 112 each, end to end from 74 to 410. The hangers come first so the arch covers
 * their tops, and the deck comes last to cover their feet.
 */
const hohenzollernBridge =
  many(3, index => {
    const x = 74 + index * 112;
    return (
      many(9, bar => {
        // Runs from -0.8 to 0.8 across the half span. The arch curve peaks at 58, halfway to its
        // control point at 98, which makes it the same parabola as this height formula. The first
        // hanger therefore ends at 18 + 40 × 0.36 = 32.4, right on the arch.
        const from = (bar - 4) / 5;
        return line(`M${x + 56 + from * 56} 18V${18 + 40 * (1 - from ** 2)}`, leaf.lit, 1.2);
      }) +
      line(`M${x} 18Q${x + 56} 98 ${x + 112} 18`, leaf.plain, 4) +
      line(`M${x} 20Q${x + 56} 100 ${x + 112} 20`, leaf.lit, 1.2)
    );
  }) + box(70, 14, 440, 5, leaf.plain);

/**
 * Painted from left to right: west tower, link, domed body, choir. Body, dome and lantern share
 * the centre x = 10, but the dome's paths hold absolute coordinates, so moving the body means
 * rewriting them as well. The lantern starts at 119, one below the dome's top, to leave no gap.
 * The choir's pinnacles stand about midway between its windows.
 */
const aachenCathedral =
  tower(-58, '15,0 15,92 17,93 17,97', stone) +
  arcade(-65, 60, 2, 14, 6, 26, INK) +
  arch(-58, 10, 14, 34, INK) +
  tower(-58, '15,97 9,116 9,122 0.8,158 0.6,168', slate) +
  [-74, -42].map(x => tower(x, '2.4,94 2.4,106 0,118', stone)).join('') +
  wall(-44, 0, 30, 62, stone) +
  arcade(-36, 16, 2, 14, 6, 28) +
  tower(10, '38,0 38,74 40,75 40,79', stone) +
  arcade(-16, 14, 4, 17.5, 8, 30) +
  arcade(-17, 52, 5, 13.5, 6, 17, INK) +
  many(5, index =>
    shape(`${index * 16 - 30},78 ${index * 16 - 22},92 ${index * 16 - 14},78`, stone.lit),
  ) +
  area('M-26 80C-26 104 -8 116 4 120H16C28 116 46 104 46 80Z', slate.plain) +
  area('M28 80C28 104 18 116 12 120H16C28 116 46 104 46 80Z', slate.lit) +
  area('M-26 80C-26 104 -8 116 4 120H6C-4 112 -12 100 -12 80Z', slate.shade) +
  line('M8 80V120M-2 80C-2 100 2 112 6 120M18 80C18 100 15 112 12 120', slate.shade, 0.9) +
  tower(10, '6,119 6,132 8,133 0.8,146 0.6,156', sand) +
  wall(48, 0, 58, 88, stone) +
  many(4, index => arch(56.5 + index * 14, 10, 8, 68, LAMP)) +
  many(4, index => line(`M${56.5 + index * 14} 12V70`, stone.shade, 1)) +
  shape('44,88 58,116 98,116 110,88', slate.plain) +
  shape('92,88 98,116 110,88', slate.lit) +
  many(5, index => tower(49 + index * 14, '1.6,84 1.6,96 0,106', stone));

/**
 * Each storey rests on the height where the one below ends: 98, 118, 132, 140. The lit strip is
 * drawn before the windows because the last column overlaps it. With y pointing up, the arcs of
 * the gold letter bulge downwards, to 141, just above the roof.
 */
const dortmundTower =
  box(-46, 0, 92, 96, brick.plain) +
  box(32, 0, 14, 96, brick.lit) +
  windows(-39, 22, 8, 5, { gap: 10.4, rise: 15, wide: 5.5, high: 9, dark: brick.shade }) +
  box(-48, 95, 96, 3, brick.shade) +
  wall(-36, 98, 72, 20, rose) +
  many(7, index => box(index * 9.6 - 32, 101, 7, 13, index % 3 === 1 ? '#7FE0E8' : LAMP)) +
  wall(-28, 118, 56, 14, brick) +
  many(6, index => box(index * 8.4 - 24, 120, 5.5, 9, LAMP)) +
  wall(-20, 132, 40, 8, rose) +
  area('M-15 196V158A15 17 0 0 1 15 158V196H6.5V159A6.5 8 0 0 0 -6.5 159V196Z', gold.plain) +
  area('M15 196V158A15 17 0 0 0 4 141.6L3 150.6A6.5 8 0 0 1 6.5 159V196Z', gold.lit);

/**
 * Takes x as the left edge of a stand 150 wide, but the outer stays reach from x - 6 to x + 158,
 * so neighbours need that much room.
 */
const stadium = (x: number) =>
  box(x, 0, 150, 34, slate.plain) +
  box(x, 32, 150, 5, slate.lit) +
  many(4, index => {
    // Masts stand 42 apart, and their stays come down to 36, within the roof band between 32 and
    // 37.
    const foot = x + 12 + index * 42;
    return (
      line(`M${foot} 0V64M${foot} 64L${foot - 18} 36M${foot} 64L${foot + 20} 36`, gold.plain, 3) +
      line(`M${foot + 1} 0V64`, gold.lit, 1)
    );
  }) +
  windows(x + 6, 18, 18, 1, { gap: 8, wide: 4, high: 5 });

/**
 * Order matters on the left: the thick pipe is drawn before the blue stoves, so it disappears
 * behind the third one, which spans -54 to -34. The green lights at x = -40 come last and stay
 * visible on top. The chimneys grow by 14 each, to 134, 148 and 162, and their white bands are 8
 * wide to match the shafts at height 96.
 */
const blastFurnace =
  tower(0, '20,0 17,24 24,52 13,100 13,114 16,115 16,119', brick) +
  many(4, index =>
    line(`M${-17 + index * 2} ${34 + index * 20}H${17 - index * 2}`, brick.shade, 1.4),
  ) +
  line('M-10 118V146H10V118M-10 132H10', brick.shade, 2.4) +
  line('M-12 108L-40 92V40', slate.plain, 7) +
  line('M-12 110L-41 94V40', slate.lit, 1.4) +
  line('M12 120L88 6', slate.shade, 6) +
  line('M12 126L92 6M24 106L30 112M38 86L44 92M52 66L58 72M66 46L72 52', slate.lit, 1.4) +
  many(3, index => tower(-92 + index * 24, '10,0 10,66 8,76 2,81', blue)) +
  many(3, index => box(-102 + index * 24, 40, 20, 2, blue.shade)) +
  many(3, index =>
    tower(
      66 + index * 24,
      `5,0 3.6,${128 + index * 14} 5,${129 + index * 14} 5,${134 + index * 14}`,
      rose,
    ),
  ) +
  many(3, index => box(62 + index * 24, 96, 8, 4, white.plain)) +
  many(7, index => disc(-16 + index * 5.4, 119.5, 1.5, LAMP)) +
  many(6, index => disc(-40, 44 + index * 8, 1.3, '#7FF0C8'));

/**
 * The shaft flares from 5 at height 134 to 21 at 152, and the gold band continues from there to
 * 158. The dark bars span -19 to 18.8, so they stay inside the band's half width of 20.
 */
const rhineTower =
  tower(0, '11,0 5.5,26 4.2,70 4,134', white) +
  many(14, index => disc(0, 34 + index * 7, 1.2, INK)) +
  tower(0, '5,134 19,146 21,152', white) +
  tower(0, '20,152 20,158', gold) +
  many(9, index => box(index * 4.6 - 19, 152.5, 1, 5, INK)) +
  tower(0, '21,158 17,164 7,168 3,170 3,180 1.2,181 0.8,208', white);

/** Three leaning, curved buildings in white, steel and brick. */
const swayingHouses = (
  [
    [-150, 30, 66, 5, brick],
    [-116, 26, 84, -5, white],
    [-86, 30, 72, 6, white],
    [40, 28, 76, 5, sand],
    [70, 30, 92, -5, white],
    [104, 28, 70, 5, brick],
  ] as const
)
  .map(([x, wide, high, sway, colour]) => {
    // Draws a strip between two offsets from the house's left edge. Both edges bend by the same
    // sway at the same heights, so a narrow strip follows the curve of the whole front. The roof
    // falls by 5 towards the right.
    const side = (from: number, to: number, tone: string) =>
      area(
        `M${x + from} 0C${x + from + sway} ${high * 0.35} ${x + from - sway} ${high * 0.6} ${x + from + sway} ${high}L${x + to + sway} ${high - 5}C${x + to - sway} ${high * 0.6} ${x + to + sway} ${high * 0.35} ${x + to} 0Z`,
        tone,
      );
    // The rows of windows depend on the height: 66 gives floor(42 / 12) = 3 rows, so nine windows.
    return (
      side(0, wide, colour.plain) +
      side(wide * 0.78, wide, colour.lit) +
      many(3 * Math.floor((high - 24) / 12), index => {
        // Three windows share a row, so indices 0 to 2 are at height 20 and 3 to 5 at 32.
        const y = 20 + Math.floor(index / 3) * 12;
        // 6.3 is roughly a full turn, so the windows shift right in the lower half and left in the
        // upper half for a positive sway, as the walls do. With a sway of 5 the shift is at most
        // 2.
        const lean = Math.sin((y / high) * 6.3) * sway * 0.4;
        // A remainder of 0 leaves the window dark: 0, 4 and 8 form a diagonal, since rows hold
        // three.
        return box(x + 4 + (index % 3) * 7 + lean, y, 4.6, 6.6, index % 4 ? LAMP : slate.plain);
      })
    );
  })
  .join('');

/**
 * The brick halls come first, so the steel frame stands in front of them. Its legs lean inwards
 * from about 75 at the ground to 22 at height 150, and the head frame between 152 and 176 leaves
 * room for wheels that reach from 153.5 to 174.5.
 */
const windingTower =
  wall(-160, 0, 108, 46, brick) +
  windows(-154, 20, 12, 2, { gap: 8.4, rise: 12, wide: 6, high: 7, dark: brick.shade }) +
  wall(54, 0, 120, 58, brick) +
  windows(60, 20, 13, 3, { gap: 8.4, rise: 12, wide: 6, high: 7, dark: brick.shade }) +
  wall(-30, 0, 62, 66, brick) +
  windows(-24, 20, 6, 3, { gap: 8.8, rise: 15, wide: 6, high: 9, dark: brick.shade }) +
  shape('-74,0 -62,0 -14,150 -22,150', '#D8405F') +
  shape('-66,0 -62,0 -14,150 -17,150', '#FF8A84') +
  shape('76,0 64,0 14,150 22,150', '#D8405F') +
  shape('70,0 76,0 22,150 19,150', '#FF8A84') +
  line(
    'M-50 56H52M-40 88H42M-30 118H32M-50 56L42 88M52 56L-40 88M-40 88L32 118M42 88L-30 118',
    '#B02E5C',
    2.6,
  ) +
  box(-30, 146, 60, 6, '#D8405F') +
  box(-30, 151, 60, 1.6, '#FF8A84') +
  box(-27, 152, 3, 26, '#D8405F') +
  box(24, 152, 3, 26, '#FF8A84') +
  box(-30, 176, 60, 4, '#D8405F') +
  [-13, 13]
    .map(
      x =>
        ring(x, 164, 10.5, INK, 2.4) +
        many(4, index => {
          // Steps of 45 degrees over half a turn are enough, because each line crosses the whole
          // wheel: four lines give eight spokes.
          const turn = (index * Math.PI) / 4;
          // A length of 10 ends inside the rim, whose radius is 10.5. At 45 degrees both offsets
          // are about 7.07.
          const [dx, dy] = [Math.cos(turn) * 10, Math.sin(turn) * 10];
          return line(`M${x - dx} ${164 - dy}L${x + dx} ${164 + dy}`, INK, 1);
        }),
    )
    .join('');

/**
 * The `satisfies` check keeps the exact city names as keys while testing each entry against the
 * type. In Cologne the front wall is centred on -45, midway between the spires at -76 and -14, and
 * is drawn before them so that they cover its edges.
 */
export const germany = {
  aachen: {
    sky: 'evening',
    light: [126, 150],
    behind: hills([40, 66, 48, 74, 52, 64, 44], HAZE),
    landmark:
      street(-EDGE, -78, 42, ['pitched', 'steps', 'pitched']) +
      street(112, EDGE, 42, ['pitched', 'pitched', 'steps']) +
      aachenCathedral +
      trees(-110, -78, 22),
  },
  cologne: {
    sky: 'evening',
    light: [112, 96],
    behind: skyline(46, HAZE),
    landmark:
      street(-EDGE, -92, 42, ['pitched', 'steps', 'pitched']) +
      hohenzollernBridge +
      wall(-2, 0, 74, 76, stone) +
      arcade(14, 14, 5, 12, 6, 48) +
      shape('-4,76 4,104 66,104 74,76', slate.plain) +
      shape('62,76 66,104 74,76', slate.lit) +
      tower(34, '5,102 5,110 0.8,138', slate) +
      at(
        -6,
        0,
        wall(-52, 0, 26, 96, stone) +
          shape('-54,96 -39,122 -24,96', stone.plain) +
          arch(-39, 8, 14, 34, INK) +
          arch(-39, 52, 13, 34, LAMP),
      ) +
      cologneSpire(-76) +
      cologneSpire(-14) +
      bushes(-EDGE, -94, 9),
  },
  dortmund: {
    sky: 'night',
    light: [112, 150],
    behind: skyline(54, HAZE),
    landmark:
      street(-EDGE, -64, 38, ['flat', 'pitched', 'flat']) +
      stadium(70) +
      street(230, EDGE, 38, ['flat', 'pitched']) +
      dortmundTower +
      trees(-74, -44, 24) +
      trees(50, 72, 22),
  },
  duisburg: {
    sky: 'night',
    light: [134, 112],
    behind: skyline(50, HAZE),
    landmark:
      street(-EDGE, -120, 32, ['flat', 'pitched']) +
      street(140, EDGE, 32, ['flat', 'pitched']) +
      blastFurnace +
      bushes(-130, 130, 10),
  },
  dusseldorf: {
    sky: 'evening',
    light: [112, 132],
    behind: skyline(48, HAZE),
    landmark:
      street(-EDGE, -152, 44, ['flat', 'pitched']) +
      street(134, EDGE, 44, ['flat', 'pitched']) +
      rhineTower +
      swayingHouses +
      bushes(-60, 40, 8),
  },
  dusseldorfAirport: {
    sky: 'evening',
    light: [104, 84],
    behind: skyline(30, HAZE),
    landmark:
      terminal(-500, -40, 44) +
      many(9, index => area(`M${-500 + index * 51} 50q25 22 50 0Z`, slate.lit)) +
      controlTower(0, 132) +
      terminal(44, EDGE, 36) +
      plane(-104, 150, 1.1) +
      bushes(-40, 44, 8),
  },
  essen: {
    sky: 'evening',
    light: [112, 112],
    behind: skyline(44, HAZE),
    landmark:
      trees(-EDGE, -160, 30) +
      trees(176, EDGE, 30) +
      windingTower +
      tower(126, '5,50 4,112 5.5,113 5.5,118', brick) +
      bushes(-170, -40, 9),
  },
} satisfies Record<string, Place>;
