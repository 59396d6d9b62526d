/*
 * Builds the markup of each destination picture as strings, worked out once when the module loads,
 * for the drawing script to turn into image files. Small helpers join shapes into houses, masts,
 * mills and trees, and the table at the end puts them together in coordinates where x runs over
 * about 390 units and heights count up from 0 at the ground. Each landmark is one long
 * concatenation, and its order is the paint order: a later piece covers an earlier one where they
 * overlap. There is no shared state and no randomness; uneven heights and gaps come from
 * remainders of the index, so a new run yields the same markup. The keys of the table double as
 * file names and as the names accepted on the command line, and `satisfies` checks the entries
 * against Place without losing those keys.
 */
import type { Place } from './scene';
import {
  box,
  cypress,
  disc,
  dome,
  hills,
  house,
  ink,
  line,
  mirrored,
  pine,
  plane,
  ring,
  shape,
  tower,
  tree,
  windows,
} from './shapes';
import type { Point } from './shapes';

/**
 * Calls draw with 0 up to count - 1 and joins the pieces in that order, so a higher index is
 * painted over a lower one. The empty separator matters, because the default one would put commas
 * into the markup. A count of 0 gives an empty string, which can be added to a scene without
 * effect.
 */
const many = (count: number, draw: (index: number) => string): string =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/**
 * Taken from the fifth parameter of house, so a gable added there is accepted here with no further
 * edit. The index counts parameters: if house gets a new one before the gable, this type silently
 * becomes that of another argument.
 */
type Gable = Parameters<typeof house>[4];

/** Houses wall to wall, up to the next building; around `high`, with these gables in turn. */
function street(from: number, to: number, high: number, gables: Gable[]): string {
  // The order matters as well as the choice, since neighbours take consecutive entries. With four
  // colours and a step of one, two houses side by side in a street never share a colour.
  const colours = [ink.wall, ink.brick, ink.face, ink.clay];
  // The nearest whole number of houses of about 21.5 units. From -8 to 108 is 116 units, and 116 /
  // 21.5 = 5.4 gives 5 houses. The lower limit of 1 is for spans below 10.75, which would round to
  // 0 and leave the stretch empty. `to` has to be greater than `from`, or the width below turns
  // out zero or negative.
  const count = Math.max(1, Math.round((to - from) / 21.5));
  // Dividing the real span again by the rounded count stretches or squeezes the houses so that the
  // last one ends at `to`, where the next building starts. The 116 units above give 5 houses of
  // 23.2 each.
  const wide = (to - from) / count;
  // Each house is drawn 0.8 narrower than its share, which leaves a thin gap. The remainder by 9,
  // less 4, keeps heights within 4 of `high`: for a start of -8 and a height of 25 they run 29,
  // 27, 25, 23, 21. The start also shifts the colours, so that streets in one picture can differ.
  // Math.abs is needed because a remainder keeps the sign in JavaScript, and a negative one would
  // miss the colours and break the height range. The fallback colour is out of reach, as the index
  // stays between 0 and 3.
  return many(count, index =>
    house(
      from + index * wide,
      wide - 0.8,
      high + ((index * 7 + Math.abs(Math.round(from))) % 9) - 4,
      colours[(index + Math.abs(Math.round(from))) % colours.length] ?? ink.wall,
      gables[index % gables.length],
    ),
  );
}

/** Plain blocks far behind a town. */
const skyline = (heights: readonly number[]) =>
  heights
    .map((high, index) =>
      box((index * 390) / heights.length, 0, 390 / heights.length + 1, high, ink.far),
    )
    .join('');

/**
 * The profile is a list of pairs, half width then height, from the ground up, all in proportion to
 * the two arguments. For a half width of 9 and a height of 84, the shaft stays 9 up to 52.1, juts
 * out to 10.35 at 52.9, draws in to 6.75 at 57.1 and closes to a point at 84. The jump from 0.62
 * to 0.63 is what makes the ledge, so those two fractions should stay close together.
 */
const spire = (x: number, half: number, high: number, colour: string = ink.wall) =>
  tower(
    x,
    [
      [half, 0],
      [half, high * 0.62],
      [half * 1.15, high * 0.63],
      [half * 0.75, high * 0.68],
      [0, high],
    ],
    colour,
  );

/** A lattice mast with two legs that meet above. */
const lattice = (x: number, half: number, high: number, colour: string) =>
  many(5, index => {
    // The mast is five bays of equal height, and each bay works out its own foot and top from the
    // index. For a height of 62 the first bay runs from 0 to 12.4 and the last from 49.6 to 62.
    const low = (high * index) / 5;
    const up = (high * (index + 1)) / 5;
    // The taper divides by 6 although there are five bays, so the legs would only meet one bay
    // above the top. A half width of 5 at the ground is still 0.83 at the top. Dividing by 5 would
    // pinch the last bay into a triangle.
    const atLow = half * (1 - index / 6);
    // This is the same value that the next bay gets as its lower half width, which makes the legs
    // run on without a step. Change both formulas together.
    const atUp = half * (1 - (index + 1) / 6);
    // One stroke draws four sides of the bay: up the left leg, across the top, down the right leg,
    // then the brace back up to the top left. That corner is therefore listed twice. The bottom
    // edge is left out because the bay below has already drawn it as its top.
    return line(
      [
        [x - atLow, low],
        [x - atUp, up],
        [x + atUp, up],
        [x + atLow, low],
        [x - atUp, up],
      ],
      colour,
      1.1,
    );
  });

/**
 * Shaft, cab, ledge and roof are stacked by distances from `high`, so only the shaft stretches
 * when the height changes. `high` must stay above 28, or the shaft's point at high - 16 falls
 * below the one fixed at 12. The ledge comes after the shaft and the cab and spans high - 12.8 to
 * high - 11.2, which hides their joint at high - 12. The roof comes last and starts one unit below
 * the cab's top. Its mast ends at high + 11, so a height of 64 needs room up to 75.
 */
const controlTower = (x: number, high: number) =>
  tower(
    x,
    [
      [6, 0],
      [3.4, 12],
      [3, high - 16],
      [5, high - 12],
    ],
    ink.face,
    ink.wall,
  ) +
  tower(
    x,
    [
      [8, high - 12],
      [11, high - 3],
      [10, high - 1],
    ],
    ink.lamp,
    '#E9B544',
  ) +
  box(x - 12, high - 12.8, 24, 1.6, ink.wall) +
  tower(
    x,
    [
      [11.5, high - 2],
      [8, high + 2],
      [1, high + 3],
      [0.4, high + 11],
    ],
    ink.wall,
  );

/**
 * `size` scales the body, the cap and the sails together, while line widths, the thickness of the
 * gallery, the windows and the hub disc stay fixed. A small mill thus looks a little heavier in
 * its details than a large one.
 */
const windmill = (x: number, size: number) => {
  // The centre on which all four sails turn, 3 units times the size above the top of the body.
  // Sails reach at most about 25.5 times the size from here, less than the 34 of the hub's height,
  // so they stay clear of the ground at any angle.
  const hub: Point = [x, 34 * size];
  // The angles are 90 degrees apart, which makes a regular cross, and the offset of 28 tilts it so
  // that no sail stands upright. To turn the mill, add the same amount to all four.
  const sails = [28, 118, 208, 298].map(angle => {
    // Math.cos and Math.sin take radians, so 28 degrees becomes about 0.489.
    const turn = (angle * Math.PI) / 180;
    // A vector of length 1 along the sail; [-dy, dx] is the same vector turned by 90 degrees and
    // serves for the width. At 28 degrees they are about [0.88, 0.47] and [-0.47, 0.88].
    const [dx, dy] = [Math.cos(turn), Math.sin(turn)];
    const long = 25 * size;
    const wide = 5 * size;
    // The cloth begins a little way out from the hub, so the middle of the cross shows bare spars.
    // At a size of 1.32 it covers the stretch from 7.92 to 33 units.
    const from = 6 * size;
    // Shared by the cloth and the spar, so that both end at the same point. For the mill at 150
    // with size 1.32, the sail at 28 degrees ends near [179.1, 60.4].
    const tip: Point = [hub[0] + dx * long, hub[1] + dy * long];
    // The corners go round the cloth in order: inner end and tip on the spar, then tip and inner
    // end moved sideways by the width. Swapping two neighbours would make the outline cross
    // itself. The sideways step has the same sense for each sail, so the cloth trails on the same
    // side all round the cross. The spar is drawn after the cloth and starts at the hub itself, so
    // it stays visible along its full length.
    return (
      shape(
        [
          [hub[0] + dx * from, hub[1] + dy * from],
          tip,
          [tip[0] - dy * wide, tip[1] + dx * wide],
          [hub[0] + dx * from - dy * wide, hub[1] + dy * from + dx * wide],
        ],
        ink.cream,
      ) + line([hub, tip], ink.deep, 1.3)
    );
  });
  // Painted from back to front: body, cap, gallery, windows, then the sails and the hub disc. The
  // sails have to follow the body, or the lower ones would vanish behind it, and the disc comes
  // last to cover the point where the four spars meet.
  return (
    tower(
      x,
      [
        [9 * size, 0],
        [6 * size, 31 * size],
      ],
      ink.brick,
    ) +
    dome(x, 31 * size, 6.6 * size, ink.deep, 8 * size) +
    box(x - 13 * size, 11 * size, 26 * size, 1.2, ink.deep) +
    windows(x - 2.5, 15 * size, 1, 2) +
    sails.join('') +
    disc(hub[0], hub[1], 1.6, ink.deep)
  );
};

/** Cables from a mast down to a deck, in equal steps. */
const cables = (top: Point, from: number, to: number, count: number) =>
  many(count, index =>
    line([top, [from + ((to - from) * index) / (count - 1), 10]], ink.snow, 0.6),
  );

/**
 * Fourteen trees with a base step of 29, shifted by 0 to 10, so real gaps are 35 or 24 units and
 * the row runs from 8 to 386. Heights lie between 13 and 20: the first three trees stand at 8, 43
 * and 67 with heights 13, 20 and 19. Scenes add this row at the end of their landmark, which puts
 * it in front of the buildings.
 */
const leafyBank = (colour: string = ink.leaf) =>
  many(14, index => tree(8 + index * 29 + ((index * 17) % 11), 13 + ((index * 7) % 8), colour));

/** By the name of the picture. */
export const places = {
  aachen: {
    sky: 'evening',
    light: [314, 52],
    behind: hills([12, 22, 14, 26, 16, 20, 12], ink.far),
    landmark:
      street(-8, 108, 25, ['roof', 'steps']) +
      spire(118, 9, 84) +
      windows(113, 20, 2, 5) +
      box(127, 0, 26, 26, ink.face) +
      tower(
        166,
        [
          [17, 0],
          [17, 34],
        ],
        ink.face,
        ink.wall,
      ) +
      many(3, index => dome(155 + index * 11, 34, 5.5, ink.wall, 7)) +
      tower(
        166,
        [
          [16, 38],
          [13, 46],
          [6, 55],
          [3, 58],
          [3, 63],
          [0, 70],
        ],
        ink.brick,
      ) +
      windows(154, 12, 5, 3) +
      box(183, 0, 32, 40, ink.wall) +
      shape(
        [
          [181, 40],
          [198, 58],
          [217, 40],
        ],
        ink.deep,
      ) +
      many(4, index => box(187 + index * 7, 6, 3, 28, ink.lamp)) +
      street(217, 398, 25, ['steps', 'roof']),
  },
  abs: {
    sky: 'morning',
    light: [306, 56],
    landmark:
      street(-8, 122, 28, ['steps']) +
      box(124, 0, 70, 26, ink.wall) +
      windows(129, 6, 13, 3) +
      tower(
        159,
        [
          [11, 0],
          [11, 48],
        ],
        ink.clay,
        ink.brick,
      ) +
      many(2, index =>
        tower(
          149.5 + index * 19,
          [
            [1.6, 48],
            [0, 57],
          ],
          ink.brick,
        ),
      ) +
      tower(
        159,
        [
          [7.5, 48],
          [7.5, 70],
          [8.5, 71],
          [6.5, 76],
          [0.5, 78],
          [0.4, 86],
        ],
        ink.clay,
        ink.brick,
      ) +
      disc(159, 40, 4, ink.cream) +
      windows(152, 10, 3, 4) +
      windows(154.6, 54, 2, 2) +
      street(196, 398, 29, ['steps']),
  },
  'french-alps': {
    sky: 'morning',
    light: [330, 66],
    behind: shape(
      [
        [0, 0],
        [0, 52],
        [40, 74],
        [80, 46],
        [120, 66],
        [250, 40],
        [300, 70],
        [350, 48],
        [390, 64],
        [390, 0],
      ],
      ink.far,
    ),
    landmark:
      shape(
        [
          [20, 0],
          [96, 62],
          [112, 56],
          [158, 90],
          [196, 58],
          [214, 64],
          [300, 0],
        ],
        ink.face,
      ) +
      shape(
        [
          [158, 90],
          [196, 58],
          [214, 64],
          [300, 0],
          [190, 0],
          [176, 40],
        ],
        ink.wall,
      ) +
      shape(
        [
          [158, 90],
          [128, 67.5],
          [140, 66],
          [148, 58],
          [156, 68],
          [166, 60],
          [174, 68],
          [186, 66.5],
        ],
        ink.snow,
      ) +
      shape(
        [
          [96, 62],
          [78, 47],
          [88, 48],
          [95, 42],
          [104, 50],
          [108, 57.5],
        ],
        ink.snow,
      ) +
      shape(
        [
          [220, 0],
          [296, 50],
          [390, 6],
          [390, 0],
        ],
        ink.wall,
      ) +
      shape(
        [
          [296, 50],
          [278, 38],
          [290, 39],
          [298, 33],
          [308, 40],
          [318, 39.5],
        ],
        ink.snow,
      ) +
      many(9, index => pine(18 + index * 12, 16 + ((index * 5) % 9))) +
      many(10, index => pine(262 + index * 13, 15 + ((index * 7) % 10))) +
      many(3, index => {
        // Left edge of each hut: 148, 178 and 208. The step of 30 is just more than the 29 units
        // from eave to eave, so the roofs stay one unit apart. All three fit between the two
        // groups of pines, whose trunks stop at 114 and start again at 262.
        const x = 148 + index * 30;
        // The roof follows the wall because its eaves sit at 10, one unit below the wall's top at
        // 11, and so cover that edge. Its ridge at x + 10.5 is the middle of the 21 wide wall; a
        // new width needs a new ridge and new eaves.
        return (
          box(x, 0, 21, 11, ink.brick) +
          shape(
            [
              [x - 4, 10],
              [x + 10.5, 22],
              [x + 25, 10],
            ],
            ink.snow,
          ) +
          windows(x + 3, 4, 3, 1, { gap: 6 })
        );
      }),
  },
  'aix-en-provence': {
    sky: 'evening',
    light: [322, 60],
    behind: hills([14, 26, 20, 30, 22, 18, 12], ink.far),
    landmark:
      shape(
        [
          [30, 0],
          [86, 34],
          [128, 50],
          [156, 76],
          [178, 70],
          [206, 74],
          [262, 44],
          [330, 26],
          [390, 0],
        ],
        ink.face,
      ) +
      shape(
        [
          [156, 76],
          [178, 70],
          [206, 74],
          [262, 44],
          [330, 26],
          [390, 0],
          [196, 0],
          [186, 40],
        ],
        ink.wall,
      ) +
      shape(
        [
          [156, 76],
          [178, 70],
          [206, 74],
          [216, 68],
          [190, 58],
          [166, 66],
          [150, 62],
          [146, 66],
        ],
        ink.cream,
      ) +
      street(96, 158, 15, ['roof']) +
      tower(
        168,
        [
          [6, 0],
          [6, 36],
          [7, 37],
          [0, 47],
        ],
        ink.clay,
        ink.brick,
      ) +
      windows(165.5, 22, 2, 2, { gap: 3.6 }) +
      street(176, 240, 15, ['roof']) +
      many(7, index => cypress(26 + index * 10, 22 + ((index * 11) % 14))) +
      many(9, index => cypress(254 + index * 14, 20 + ((index * 7) % 17))),
  },
  amsterdam: {
    sky: 'evening',
    light: [326, 56],
    landmark:
      street(-8, 111, 42, ['bell', 'steps', 'roof']) +
      tower(
        121,
        [
          [8, 0],
          [8, 50],
          [9.5, 51],
          [6, 53],
          [6, 62],
          [7, 63],
          [4, 66],
          [4, 71],
          [0.8, 75],
          [0.4, 87],
        ],
        ink.face,
        ink.wall,
      ) +
      disc(121, 44, 3.6, ink.cream) +
      street(131, 398, 42, ['steps', 'bell', 'roof']) +
      many(6, index => tree(34 + index * 62, 20)),
  },
  'schiphol-airport': {
    sky: 'morning',
    light: [70, 60],
    landmark:
      box(0, 0, 118, 15, ink.wall) +
      box(168, 0, 222, 18, ink.face) +
      windows(174, 5, 42, 2, { gap: 5, rise: 5 }) +
      windows(5, 5, 22, 1) +
      controlTower(142, 64) +
      plane(250, 62, 1.25) +
      many(3, index =>
        shape(
          [
            [196 + index * 56, 18],
            [206 + index * 56, 27],
            [230 + index * 56, 18],
          ],
          ink.wall,
        ),
      ),
  },
  antwerp: {
    sky: 'evening',
    light: [322, 48],
    landmark:
      street(-8, 119, 30, ['steps', 'steps', 'bell']) +
      box(120, 0, 70, 30, ink.wall) +
      shape(
        [
          [120, 30],
          [134, 44],
          [190, 44],
          [196, 30],
        ],
        ink.deep,
      ) +
      tower(
        134,
        [
          [8.5, 0],
          [8.5, 42],
          [9.5, 43],
          [6.5, 44],
          [6.5, 58],
          [7.4, 59],
          [4.2, 60],
          [4.2, 70],
          [4.8, 71],
          [2, 72],
          [0, 90],
        ],
        ink.face,
        ink.wall,
      ) +
      disc(134, 37, 3.4, ink.lamp) +
      windows(129.6, 8, 2, 4, { gap: 6 }) +
      tower(
        158,
        [
          [8.5, 0],
          [8.5, 43],
          [9.5, 44],
          [5, 46],
          [0, 53],
        ],
        ink.face,
        ink.wall,
      ) +
      windows(153.6, 8, 2, 5, { gap: 6 }) +
      many(3, index => box(171 + index * 7, 6, 3, 17, ink.lamp)) +
      street(197, 322, 31, ['steps', 'bell', 'steps']) +
      line(
        [
          [338, 0],
          [338, 40],
          [384, 52],
        ],
        ink.deep,
        2.6,
      ) +
      line(
        [
          [338, 40],
          [320, 33],
          [338, 54],
          [384, 52],
        ],
        ink.deep,
        1.4,
      ),
  },
  avignon: {
    sky: 'morning',
    light: [320, 62],
    behind: hills([16, 30, 24, 22, 32, 20, 14], ink.far),
    landmark:
      hills([0, 2, 12, 16, 12, 3, 0], ink.leaf) +
      box(104, 8, 92, 26, ink.face) +
      tower(
        110,
        [
          [10, 8],
          [10, 52],
          [11.5, 53],
          [11.5, 58],
        ],
        ink.face,
        ink.wall,
      ) +
      tower(
        144,
        [
          [8, 8],
          [8, 46],
          [9.5, 47],
          [9.5, 51],
        ],
        ink.face,
        ink.wall,
      ) +
      tower(
        190,
        [
          [10, 8],
          [10, 58],
          [11.5, 59],
          [11.5, 64],
        ],
        ink.face,
        ink.wall,
      ) +
      many(9, index => box(105 + index * 10, 34, 5, 3.6, ink.face)) +
      [98.6, 132, 178.6]
        .map((x, index) =>
          many(4, step => box(x + step * 6.4, [58, 51, 64][index] ?? 51, 3.4, 3, ink.face)),
        )
        .join('') +
      many(8, index => box(110 + index * 10.5, 14, 3, 12, ink.lamp)) +
      tower(
        160,
        [
          [5, 34],
          [5, 56],
          [3, 58],
          [0.5, 61],
          [0.4, 71],
        ],
        ink.wall,
      ) +
      disc(160, 72, 1.8, ink.lamp) +
      box(232, 0, 128, 18, ink.clay) +
      many(4, index => dome(248 + index * 31, 0, 12, '#8FB0EA', 14)) +
      box(266, 18, 12, 10, ink.brick) +
      shape(
        [
          [264, 28],
          [272, 35],
          [280, 28],
        ],
        ink.brick,
      ) +
      many(5, index => cypress(22 + index * 13, 20 + ((index * 7) % 12))),
  },
  brussels: {
    sky: 'evening',
    light: [318, 54],
    landmark:
      street(-8, 100, 36, ['bell', 'steps', 'bell']) +
      box(102, 0, 98, 34, ink.face) +
      shape(
        [
          [102, 34],
          [112, 47],
          [190, 47],
          [200, 34],
        ],
        ink.wall,
      ) +
      windows(106, 7, 18, 4, { gap: 5.2 }) +
      many(2, index =>
        tower(
          103 + index * 96,
          [
            [2.6, 0],
            [2.6, 42],
            [0, 54],
          ],
          ink.wall,
        ),
      ) +
      tower(
        142,
        [
          [8, 0],
          [8, 50],
          [9, 51],
          [6.4, 52],
          [6.4, 62],
          [7.2, 63],
          [4.6, 64],
          [4.6, 72],
          [5, 73],
          [0.4, 88],
        ],
        ink.cream,
        ink.face,
      ) +
      windows(137.4, 12, 2, 6, { gap: 6, colour: ink.clay }) +
      street(203, 398, 36, ['bell', 'steps', 'bell']),
  },
  disneyland: {
    sky: 'night',
    light: [334, 62],
    behind: hills([14, 20, 16, 22, 18, 24, 16], ink.far),
    landmark:
      many(3, burst => {
        // Centre and colour of each burst. `as const` keeps every row a fixed triple, so x and
        // high are known to be numbers in the sums below. The fallback is not reached while there
        // are as many rows as bursts; raising the count above 3 without a new row would put the
        // extra burst at 0, 0.
        const [x, high, colour] = (
          [
            [64, 66, ink.rose],
            [254, 74, ink.lamp],
            [216, 46, '#7FE0C8'],
          ] as const
        )[burst] ?? [0, 0, ''];
        // Bursts come first in the landmark, so the castle and the trees are painted over any
        // spark that reaches them.
        return many(12, ray => {
          // Twelve steps of 30 degrees make exactly one full turn. If the number of rays changes,
          // the divisor must become half of it, or the circle is left open or partly drawn twice.
          const turn = (ray * Math.PI) / 6;
          // Outer end of the ray, 15 units from the centre. Ray 0 of the first burst ends at [79,
          // 66].
          const end: Point = [x + Math.cos(turn) * 15, high + Math.sin(turn) * 15];
          // The ray starts 6 units out, which leaves the middle of the burst empty: ray 0 of the
          // first one runs from [70, 66] to [79, 66]. Spreading `end` hands its x and height to
          // disc as the first two arguments, which works because a Point is a pair. With the dot's
          // radius the burst reaches 16 units, so the highest one tops out at 90.
          return (
            line([[x + Math.cos(turn) * 6, high + Math.sin(turn) * 6], end], colour, 1) +
            disc(...end, 1, colour)
          );
        });
      }) +
      box(108, 0, 84, 22, ink.clay) +
      many(12, index => box(108 + index * 7.2, 22, 4, 3, ink.clay)) +
      (
        [
          [112, 5.5, 40],
          [188, 5.5, 40],
          [128, 6, 54],
          [172, 6, 54],
          [150, 8, 62],
        ] as const
      )
        .map(
          ([x, half, high]) =>
            tower(
              x,
              [
                [half, 0],
                [half, high - 14],
                [half + 1.6, high - 12],
                [half + 1.6, high - 9],
              ],
              ink.rose,
              ink.clay,
            ) +
            tower(
              x,
              [
                [half + 2.6, high - 9],
                [0, high + half * 3],
              ],
              ink.face,
              ink.wall,
            ) +
            windows(x - 1, high - 24, 1, 2) +
            line(
              [
                [x, high + half * 3],
                [x, high + half * 3 + 4],
              ],
              ink.lamp,
              0.8,
            ),
        )
        .join('') +
      dome(150, 0, 8, ink.lamp, 15) +
      leafyBank(),
  },
  dortmund: {
    sky: 'night',
    light: [316, 60],
    behind: skyline([14, 22, 17, 26, 18, 24, 15, 28, 19, 23, 16, 21]),
    landmark:
      street(-8, 106, 23, ['roof']) +
      box(108, 0, 62, 34, ink.brick) +
      box(114, 34, 50, 12, ink.clay) +
      box(121, 46, 36, 9, ink.brick) +
      box(127, 55, 24, 5, ink.clay) +
      windows(112, 5, 11, 4, { gap: 5.1, rise: 7 }) +
      many(4, index => box(122.6 + index * 9, 47.5, 6, 6, ink.lamp)) +
      dome(139, 60, 9, ink.lamp, 11) +
      line(
        [
          [139, 70],
          [139, 80],
        ],
        ink.clay,
        1.2,
      ) +
      tower(
        222,
        [
          [4, 0],
          [1.8, 22],
          [1.6, 58],
          [7, 61],
          [8, 65],
          [5, 69],
          [1.2, 71],
          [0.4, 90],
        ],
        ink.face,
        ink.wall,
      ) +
      windows(215.6, 62.6, 4, 1, { gap: 4, wide: 2, high: 1.6 }) +
      street(238, 398, 23, ['roof']) +
      leafyBank(),
  },
  duisburg: {
    sky: 'evening',
    light: [330, 50],
    behind: skyline([10, 16, 12, 20, 14, 18, 12, 16, 20, 13, 17, 11]),
    landmark:
      many(3, index => {
        // Chimneys at 74, 92 and 110. They are the first thing in the landmark, so the furnace and
        // its pipes are painted over them where they meet.
        const x = 74 + index * 18;
        // Each chimney is 8 units taller than the one before, with tops at 62, 70 and 78. The same
        // index * 8 is added to the three upper points, so the wider rim keeps its height of 4;
        // the foot stays on the ground.
        return tower(
          x,
          [
            [2.6, 0],
            [2, 58 + index * 8],
            [2.8, 59 + index * 8],
            [2.8, 62 + index * 8],
          ],
          ink.clay,
          ink.brick,
        );
      }) +
      tower(
        146,
        [
          [13, 0],
          [11, 14],
          [15, 26],
          [8, 50],
          [8, 58],
          [10, 59],
          [10, 62],
        ],
        ink.wall,
      ) +
      line(
        [
          [136, 62],
          [128, 44],
          [128, 24],
          [120, 10],
        ],
        ink.wall,
        3.2,
      ) +
      line(
        [
          [156, 60],
          [186, 4],
        ],
        ink.deep,
        3,
      ) +
      line(
        [
          [156, 66],
          [192, 4],
        ],
        ink.deep,
        1,
      ) +
      many(4, index =>
        tower(
          200 + index * 13,
          [
            [5, 0],
            [5, 38],
            [3, 43],
            [0.5, 45],
          ],
          ink.face,
          ink.wall,
        ),
      ) +
      windows(140, 30, 3, 3, { gap: 5 }) +
      line(
        [
          [140, 62],
          [152, 72],
          [152, 62],
        ],
        ink.deep,
        1.4,
      ) +
      many(2, index => {
        // Left leg of each crane, at 282 and 332. The beam is 54 units long against a step of 50,
        // so the two beams overlap by 4 between the cranes.
        const x = 282 + index * 50;
        // The frame is an open stroke, up one leg, across at 46 and down the other. The beam above
        // it repeats its first point to close the triangle, and its peak at x + 8 stands over the
        // middle of the 16 wide frame. The cable hangs from the beam at x - 10 down to 26, which
        // is the top and the middle of the load, a box from x - 15 to x - 5. Move the cable and
        // the box together, or the load floats free.
        return (
          line(
            [
              [x, 0],
              [x, 46],
              [x + 16, 46],
              [x + 16, 0],
            ],
            ink.deep,
            2.4,
          ) +
          line(
            [
              [x - 20, 46],
              [x + 34, 46],
              [x + 8, 62],
              [x - 20, 46],
            ],
            ink.deep,
            1.6,
          ) +
          line(
            [
              [x - 10, 46],
              [x - 10, 26],
            ],
            ink.deep,
            0.8,
          ) +
          box(x - 15, 20, 10, 6, ink.lamp)
        );
      }) +
      many(9, index =>
        box(
          8 + (index % 3) * 15,
          Math.floor(index / 3) * 7,
          14,
          6.4,
          [ink.clay, ink.face, ink.brick][index % 3] ?? ink.face,
        ),
      ),
  },
  dusseldorf: {
    sky: 'evening',
    light: [312, 58],
    behind: skyline([12, 20, 15, 24, 17, 22, 26, 16, 21, 14, 19, 12]),
    landmark:
      tower(
        150,
        [
          [5, 0],
          [2.4, 16],
          [2, 56],
          [9, 62],
          [10, 66],
          [6, 70],
          [2, 72],
          [0.5, 90],
        ],
        ink.face,
        ink.wall,
      ) +
      windows(142, 63.4, 5, 1, { gap: 3.8, wide: 2, high: 1.7 }) +
      many(9, index => disc(150, 18 + index * 4.2, 0.7, ink.lamp)) +
      (
        [
          [44, 22, 30, 4],
          [68, 18, 38, -3],
          [88, 22, 28, 5],
          [112, 18, 34, -3],
        ] as const
      )
        .map(
          ([x, wide, high, lean], index) =>
            shape(
              [
                [x, 0],
                [x + lean, high],
                [x + wide + lean * 1.6, high - 4],
                [x + wide, 0],
              ],
              index % 2 ? ink.cream : ink.clay,
            ) + windows(x + 4, 5, 3, 4, { colour: index % 2 ? ink.face : ink.lamp }),
        )
        .join('') +
      box(176, 9, 214, 2.6, ink.deep) +
      many(3, index => {
        // Masts at 212, 270 and 328. Cables reach 26 units to either side, so with a step of 58
        // there are 6 units of bare deck between one fan and the next.
        const x = 212 + index * 58;
        // The mast is 62 high and the cables start at 60, just under its top. Four cables a side
        // land 7.33 apart: for x = 212 the left ones at 186, 193.3, 200.7 and 208. Their lower
        // ends lie at height 10, inside the deck that spans 9 to 11.6. Each fan needs at least two
        // cables, because the helper divides by count - 1 and a single one would have no valid end
        // point.
        return (
          box(x - 1, 0, 2.4, 62, ink.wall) +
          cables([x, 60], x - 26, x - 4, 4) +
          cables([x, 60], x + 4, x + 26, 4)
        );
      }),
  },
  'dusseldorf-airport': {
    sky: 'evening',
    light: [78, 54],
    landmark:
      box(176, 0, 214, 20, ink.face) +
      many(7, index => dome(191 + index * 30, 20, 15, ink.wall, 7)) +
      windows(181, 5, 40, 2, { gap: 5.1, rise: 6 }) +
      controlTower(150, 58) +
      box(0, 15, 176, 2.4, ink.deep) +
      many(6, index => box(10 + index * 28, 0, 2.4, 15, ink.deep)) +
      box(40, 7.6, 34, 7, ink.snow) +
      windows(43, 10, 6, 1, { colour: ink.face }) +
      mirrored(plane(142, 64, 1.2)),
  },
  essen: {
    sky: 'evening',
    light: [320, 56],
    behind: skyline([10, 18, 13, 22, 15, 19, 12, 20, 16, 21, 13, 17]),
    landmark:
      box(40, 0, 92, 24, ink.brick) +
      windows(44, 6, 17, 2, { gap: 5.1, rise: 8 }) +
      box(172, 0, 80, 30, ink.brick) +
      windows(176, 6, 15, 3, { gap: 5.1, rise: 8 }) +
      shape(
        [
          [118, 0],
          [142, 74],
          [148, 74],
          [126, 0],
        ],
        ink.clay,
      ) +
      shape(
        [
          [192, 0],
          [166, 74],
          [160, 74],
          [184, 0],
        ],
        ink.clay,
      ) +
      line(
        [
          [130, 26],
          [180, 26],
        ],
        ink.clay,
        3,
      ) +
      line(
        [
          [138, 50],
          [171, 50],
        ],
        ink.clay,
        3,
      ) +
      box(138, 72, 32, 4, ink.clay) +
      many(
        2,
        index =>
          ring(146 + index * 16, 80, 6, ink.deep, 1.8) +
          line(
            [
              [140 + index * 16, 80],
              [152 + index * 16, 80],
            ],
            ink.deep,
            1,
          ) +
          line(
            [
              [146 + index * 16, 74],
              [146 + index * 16, 86],
            ],
            ink.deep,
            1,
          ),
      ) +
      tower(
        282,
        [
          [3.4, 0],
          [2.6, 62],
          [3.4, 63],
          [3.4, 66],
        ],
        ink.clay,
        ink.brick,
      ) +
      tower(
        302,
        [
          [3.4, 0],
          [2.6, 52],
          [3.4, 53],
          [3.4, 56],
        ],
        ink.clay,
        ink.brick,
      ) +
      leafyBank(),
  },
  lille: {
    sky: 'morning',
    light: [318, 58],
    landmark:
      street(-8, 112, 34, ['bell']) +
      box(114, 0, 84, 32, ink.clay) +
      many(7, index => dome(121 + index * 11.6, 5, 4, ink.lamp, 6)) +
      windows(117, 15, 15, 2, { gap: 5.3, rise: 8 }) +
      many(4, index =>
        shape(
          [
            [120 + index * 20, 32],
            [126 + index * 20, 42],
            [132 + index * 20, 32],
          ],
          ink.brick,
        ),
      ) +
      tower(
        156,
        [
          [8, 0],
          [8, 62],
          [9.4, 63],
          [9.4, 66],
          [6, 67],
          [6, 76],
          [6.6, 77],
          [3, 80],
          [0.5, 82],
          [0.4, 90],
        ],
        ink.brick,
      ) +
      disc(156, 55, 4.4, ink.cream) +
      windows(151.6, 36, 2, 2, { gap: 6 }) +
      street(200, 398, 34, ['bell']),
  },
  london: {
    sky: 'evening',
    light: [334, 60],
    behind: skyline([16, 24, 18, 30, 20, 26, 34, 22, 28, 18, 24, 20]),
    landmark:
      box(112, 0, 128, 26, ink.face) +
      windows(116, 5, 24, 3, { gap: 5.2 }) +
      many(9, index =>
        tower(
          118 + index * 15,
          [
            [1.8, 0],
            [1.8, 28],
            [0, 35],
          ],
          ink.wall,
        ),
      ) +
      tower(
        104,
        [
          [7.6, 0],
          [7.6, 56],
          [8.8, 57],
          [8.8, 69],
          [7, 70],
          [5, 76],
          [5, 79],
          [0, 91],
        ],
        ink.clay,
        ink.brick,
      ) +
      disc(104, 63, 5.2, ink.cream) +
      line(
        [
          [104, 63],
          [104, 66.6],
        ],
        ink.deep,
        0.9,
      ) +
      line(
        [
          [104, 63],
          [106.6, 62],
        ],
        ink.deep,
        0.9,
      ) +
      many(6, index =>
        box(99.4 + (index % 2) * 6.6, 10 + Math.floor(index / 2) * 14, 1.8, 9, ink.lamp),
      ) +
      tower(
        232,
        [
          [9, 0],
          [9, 46],
          [10, 47],
          [10, 49],
        ],
        ink.face,
        ink.wall,
      ) +
      many(2, index =>
        tower(
          223.6 + index * 17,
          [
            [1.4, 46],
            [0, 58],
          ],
          ink.wall,
        ),
      ) +
      windows(226, 10, 3, 5) +
      ring(300, 43, 38, ink.snow, 1.6) +
      ring(300, 43, 35.4, ink.snow, 0.5) +
      many(16, index => {
        // Sixteen spokes, 22.5 degrees apart, make one full turn; the divisor has to stay half the
        // number of spokes.
        const turn = (index * Math.PI) / 8;
        // Rim end of the spoke. The centre [300, 43] and the radius 38 repeat those of the outer
        // ring drawn before, and the supports drawn afterwards meet at the same centre, so a wheel
        // that is moved or resized needs all of them changed.
        const end: Point = [300 + Math.cos(turn) * 38, 43 + Math.sin(turn) * 38];
        // Cabins sit outside the rim: at 40.4 from the centre with a radius of 1.8, their inner
        // edge is at 38.6. The lowest one has its centre at height 2.6 and so clears the ground by
        // 0.8, which leaves almost no room for a larger wheel at this height.
        return (
          line([[300, 43], end], ink.snow, 0.35) +
          disc(300 + Math.cos(turn) * 40.4, 43 + Math.sin(turn) * 40.4, 1.8, ink.lamp)
        );
      }) +
      line(
        [
          [284, 0],
          [300, 43],
          [316, 0],
        ],
        ink.snow,
        2,
      ) +
      street(-8, 94, 22, ['roof']),
  },
  lyon: {
    sky: 'evening',
    light: [326, 56],
    behind: skyline([8, 12, 10, 14, 9, 12, 10, 15, 30, 12, 16, 10]),
    landmark:
      hills([18, 34, 40, 34, 16, 8, 0], ink.leaf) +
      box(118, 36, 36, 20, ink.cream) +
      shape(
        [
          [116, 56],
          [136, 65],
          [156, 56],
        ],
        ink.face,
      ) +
      many(5, index => dome(123 + index * 6.6, 40, 2.2, ink.face, 8)) +
      ([118, 154] as const)
        .map(x =>
          tower(
            x,
            [
              [4.4, 34],
              [4.4, 66],
              [5.6, 67],
              [5.6, 70],
              [3, 72],
              [0, 75],
            ],
            ink.cream,
            ink.rose,
          ),
        )
        .join('') +
      lattice(84, 5, 62, ink.wall) +
      street(-8, 186, 20, ['roof']) +
      tower(
        262,
        [
          [8, 0],
          [8, 56],
        ],
        ink.clay,
        ink.brick,
      ) +
      tower(
        262,
        [
          [8, 56],
          [0, 76],
        ],
        ink.brick,
      ) +
      windows(256, 6, 3, 8, { gap: 4.6 }) +
      street(272, 398, 21, ['roof']),
  },
  marseille: {
    sky: 'morning',
    light: [316, 62],
    behind: hills([20, 34, 26, 30, 40, 28, 22], ink.far),
    landmark:
      shape(
        [
          [40, 0],
          [86, 20],
          [112, 38],
          [186, 38],
          [214, 20],
          [262, 0],
        ],
        ink.grass,
      ) +
      shape(
        [
          [150, 38],
          [186, 38],
          [214, 20],
          [262, 0],
          [160, 0],
        ],
        ink.leaf,
      ) +
      box(122, 36, 52, 8, ink.wall) +
      box(128, 44, 40, 14, ink.cream) +
      many(5, index => box(130 + index * 8, 44, 4, 14, ink.rose)) +
      dome(158, 58, 8, ink.face, 9) +
      tower(
        136,
        [
          [5.4, 44],
          [5.4, 72],
          [6.2, 73],
          [4, 74],
          [4, 80],
        ],
        ink.cream,
        ink.rose,
      ) +
      tower(
        136,
        [
          [1.2, 80],
          [1.6, 86],
          [0.6, 91],
        ],
        ink.lamp,
        '#E9B544',
      ) +
      street(-8, 76, 18, ['roof']) +
      street(232, 398, 18, ['roof']) +
      many(8, index => {
        // A step of 46 plus a shift of 0 to 8 spaces the masts unevenly, by 50 or 41 units: 24,
        // 74, 124, 165 and so on up to 347.
        const x = 24 + index * 46 + ((index * 13) % 9);
        // Mast tops vary from 42 to 51, the first three being 42, 49 and 46. The thin stay starts
        // at a fixed 40, below even the shortest mast, so it is attached at any index; lowering
        // the base of 42 under 40 would leave some stays hanging in the air.
        return (
          line(
            [
              [x, 9],
              [x, 42 + ((index * 7) % 10)],
            ],
            ink.snow,
            1,
          ) +
          line(
            [
              [x, 40],
              [x + 10, 11],
            ],
            ink.snow,
            0.5,
          )
        );
      }),
  },
  'paris-cdg-airport': {
    sky: 'night',
    light: [66, 62],
    landmark:
      box(182, 0, 130, 30, ink.wall) +
      box(190, 30, 114, 5, ink.face) +
      many(4, index => box(182, 4 + index * 6.6, 130, 1.2, ink.far)) +
      windows(186, 6.4, 25, 4, { gap: 5, rise: 6.6, high: 2.6 }) +
      many(2, index => box(index ? 312 : 162, 8, 20, 4, ink.face)) +
      controlTower(140, 66) +
      box(336, 0, 54, 17, ink.face) +
      windows(340, 5, 10, 2, { rise: 5 }) +
      box(0, 0, 112, 12, ink.face) +
      windows(5, 4, 21, 1) +
      plane(256, 68, 1.25),
  },
  paris: {
    sky: 'evening',
    light: [306, 58],
    behind: skyline([14, 18, 15, 20, 16, 19, 14, 18, 15, 20, 16, 18]),
    landmark:
      shape(
        [
          [116, 0],
          [131, 0],
          [142, 26],
          [149.6, 62],
          [150.4, 84],
          [153.6, 84],
          [154.4, 62],
          [162, 26],
          [173, 0],
          [188, 0],
          [172, 24],
          [165, 30],
          [157, 62],
          [154.6, 86],
          [152.4, 91],
          [151.6, 91],
          [149.4, 86],
          [147, 62],
          [139, 30],
          [132, 24],
        ],
        ink.wall,
      ) +
      shape(
        [
          [147, 62],
          [149.8, 82],
          [154.2, 82],
          [157, 62],
          [165, 30],
          [139, 30],
        ],
        ink.brick,
      ) +
      `<path fill="none" stroke="${ink.wall}" stroke-width="2.6" d="M133 166a19 21 0 0 1 38 0"/>` +
      box(134, 24, 36, 3.6, ink.deep) +
      box(145, 50, 14, 2.6, ink.deep) +
      box(148.4, 82, 7.2, 1.6, ink.deep) +
      many(7, index => disc(137 + index * 5, 25.8, 0.7, ink.lamp)) +
      many(6, index => disc(152, 56 + index * 5, 0.7, ink.lamp)) +
      many(2, side => {
        // Start of the row on either side of the tower, whose feet span 116 to 188. Side 0 is the
        // left one and begins off the edge at -10, so the picture does not open with a clean house
        // corner.
        const x = side ? 206 : -10;
        // Five houses on the left end at 114, two units short of the tower's foot. Eight on the
        // right begin at 206 and run to 405, past the right edge at 390, so no bare ground shows
        // there.
        return many(side ? 8 : 5, index => {
          // Houses are 24 wide on a step of 25, which leaves a gap of one unit.
          const left = x + index * 25;
          // Wall up to 22, then a roof that slopes in by 3 on either side up to 30, then a chimney
          // that stands on the flat of the roof from 30 to 34. The parts share these heights, so a
          // taller wall means moving the roof and the chimney as well. Wall colours alternate with
          // the index, starting afresh on each side.
          return (
            box(left, 0, 24, 22, index % 2 ? ink.face : ink.wall) +
            shape(
              [
                [left, 22],
                [left + 3, 30],
                [left + 21, 30],
                [left + 24, 22],
              ],
              ink.deep,
            ) +
            box(left + 5, 30, 2.4, 4, ink.clay) +
            windows(left + 3, 4, 4, 3, { gap: 5.2 })
          );
        });
      }) +
      dome(256, 30, 12, ink.cream, 20) +
      tower(
        256,
        [
          [3, 49],
          [3, 54],
          [0, 60],
        ],
        ink.cream,
        ink.rose,
      ) +
      many(2, index => dome(240 + index * 32, 28, 5, ink.cream, 9)),
  },
  rotterdam: {
    sky: 'evening',
    light: [74, 56],
    behind: skyline([12, 18, 14, 22, 16, 20, 15, 24, 18, 21, 14, 19]),
    landmark:
      (
        [
          [262, 24, 56],
          [290, 18, 70],
          [312, 26, 48],
          [342, 20, 62],
          [24, 20, 40],
          [48, 24, 32],
        ] as const
      )
        .map(
          ([x, wide, high], index) =>
            box(x, 0, wide, high, index % 2 ? ink.wall : ink.brick) +
            windows(x + 3, 14, Math.floor((wide - 4) / 5), Math.floor((high - 16) / 6)),
        )
        .join('') +
      box(0, 9, 390, 3, ink.deep) +
      shape(
        [
          [148, 0],
          [156, 0],
          [164, 40],
          [150, 88],
          [145, 88],
          [155, 40],
        ],
        ink.snow,
      ) +
      shape(
        [
          [156, 0],
          [164, 40],
          [150, 88],
          [147.6, 88],
          [159, 40],
          [152, 0],
        ],
        '#9FB7EA',
      ) +
      many(13, index =>
        line(
          [
            [149 - index * 0.1, 84 - index * 2.2],
            [252 - index * 7, 11],
          ],
          ink.snow,
          0.6,
        ),
      ) +
      line(
        [
          [146, 86],
          [92, 11],
        ],
        ink.snow,
        1.2,
      ) +
      line(
        [
          [147, 82],
          [98, 11],
        ],
        ink.snow,
        1.2,
      ),
  },
  valence: {
    sky: 'morning',
    light: [322, 60],
    behind: hills([20, 30, 36, 30, 42, 34, 24], ink.far),
    landmark:
      shape(
        [
          [0, 0],
          [0, 34],
          [46, 44],
          [66, 58],
          [92, 56],
          [108, 30],
          [128, 12],
          [150, 0],
        ],
        ink.face,
      ) +
      shape(
        [
          [66, 58],
          [92, 56],
          [108, 30],
          [128, 12],
          [150, 0],
          [84, 0],
          [74, 30],
        ],
        ink.wall,
      ) +
      box(62, 54, 10, 18, ink.cream) +
      shape(
        [
          [78, 54],
          [78, 66],
          [82, 70],
          [86, 62],
          [90, 62],
          [90, 54],
        ],
        ink.cream,
      ) +
      box(65, 62, 3, 4, ink.face) +
      many(6, index => box(151 + index * 13.4, 6, 2, 26, ink.cream)) +
      box(144, 0, 82, 6, ink.cream) +
      many(11, index =>
        line(
          [
            [148 + index * 7.4, 6],
            [148 + index * 7.4, 12],
          ],
          ink.cream,
          0.8,
        ),
      ) +
      line(
        [
          [148, 12],
          [222, 12],
        ],
        ink.cream,
        1,
      ) +
      shape(
        [
          [142, 32],
          [146, 37],
          [168, 45],
          [185, 62],
          [202, 45],
          [224, 37],
          [228, 32],
        ],
        ink.rose,
      ) +
      shape(
        [
          [185, 62],
          [202, 45],
          [224, 37],
          [228, 32],
          [185, 32],
        ],
        ink.clay,
      ) +
      line(
        [
          [185, 62],
          [185, 69],
        ],
        ink.cream,
        1,
      ) +
      many(11, index => tree(238 + index * 14, 18 + ((index * 7) % 11))),
  },
  ads: {
    sky: 'morning',
    light: [312, 60],
    behind: hills([6, 10, 7, 12, 8, 10, 6], ink.far),
    landmark:
      windmill(150, 1.32) +
      windmill(258, 0.92) +
      windmill(330, 0.66) +
      windmill(52, 0.8) +
      street(182, 222, 14, ['roof']) +
      many(6, index => tree(86 + index * 7, 11 + ((index * 5) % 6))) +
      many(44, index =>
        disc(
          4 + index * 9,
          11 + (index % 2),
          2.1,
          [ink.rose, ink.lamp, '#F0525A'][Math.floor(index / 5) % 3] ?? ink.rose,
        ),
      ) +
      box(0, 7, 390, 3.6, ink.grass),
  },
  anyFranceDestination: {
    sky: 'morning',
    light: [314, 62],
    behind: hills([18, 30, 22, 34, 26, 32, 18], ink.far),
    landmark:
      hills([4, 12, 20, 22, 14, 8, 4], ink.grass) +
      box(112, 14, 86, 22, ink.cream) +
      shape(
        [
          [110, 36],
          [118, 50],
          [192, 50],
          [200, 36],
        ],
        ink.face,
      ) +
      windows(122, 20, 12, 2, { gap: 5.8, rise: 8, colour: ink.face }) +
      ([112, 198] as const)
        .map(
          x =>
            tower(
              x,
              [
                [9, 12],
                [9, 42],
                [10, 43],
              ],
              ink.cream,
              '#E7D3C4',
            ) +
            tower(
              x,
              [
                [11, 43],
                [0, 68],
              ],
              ink.face,
              ink.wall,
            ),
        )
        .join('') +
      tower(
        155,
        [
          [10, 14],
          [10, 46],
        ],
        ink.cream,
        '#E7D3C4',
      ) +
      tower(
        155,
        [
          [11.5, 46],
          [5, 60],
          [0, 74],
        ],
        ink.face,
        ink.wall,
      ) +
      windows(151, 26, 2, 2, { gap: 6, rise: 9, colour: ink.face }) +
      many(7, index => cypress(18 + index * 12, 24 + ((index * 7) % 14))) +
      many(12, index => cypress(232 + index * 13, 22 + ((index * 5) % 15))),
  },
  anyUkDestination: {
    sky: 'evening',
    light: [328, 56],
    behind: skyline([12, 18, 14, 20, 16, 22, 15, 19, 13, 18, 15, 20]),
    landmark:
      many(3, index => {
        // Centres at 92, 166 and 240. The step of 74 is twice the half width of 37, so the arches
        // touch without overlapping, and together they span 55 to 277, exactly the width of the
        // brick base added after them. That base reaches 15 and hides the feet of the arches at
        // 14.
        const x = 92 + index * 74;
        // The smaller dome over the larger one leaves a rim of about 3.6 at the sides and 4 at the
        // top. Ribs end on an ellipse just inside the pane, where 1120 is close to 33.4 squared:
        // the middle rib reaches 14 + 43 = 57, the outer ones, 27 units away, about 39.4. An extra
        // rib at 36 units would put a negative number under the root and give NaN in the markup.
        // The crossbars at 32 and 48 have half lengths of 29 and 20 so that they too stop within
        // the curve.
        return (
          dome(x, 14, 37, ink.wall, 48) +
          dome(x, 14, 33.4, '#F9C9A2', 44) +
          many(7, rib =>
            line(
              [
                [x - 27 + rib * 9, 14],
                [x - 27 + rib * 9, 14 + 43 * Math.sqrt(1 - ((rib - 3) * 9) ** 2 / 1120)],
              ],
              ink.face,
              0.9,
            ),
          ) +
          line(
            [
              [x - 29, 32],
              [x + 29, 32],
            ],
            ink.face,
            0.9,
          ) +
          line(
            [
              [x - 20, 48],
              [x + 20, 48],
            ],
            ink.face,
            0.9,
          )
        );
      }) +
      box(55, 0, 222, 15, ink.brick) +
      windows(60, 5, 42, 1, { gap: 5.1, high: 5 }) +
      tower(
        40,
        [
          [9, 0],
          [9, 62],
          [10.4, 63],
          [10.4, 66],
          [0, 84],
        ],
        ink.clay,
        ink.brick,
      ) +
      disc(40, 53, 6, ink.cream) +
      line(
        [
          [40, 53],
          [40, 57],
        ],
        ink.deep,
        1,
      ) +
      line(
        [
          [40, 53],
          [43, 52],
        ],
        ink.deep,
        1,
      ) +
      windows(35, 14, 2, 4, { gap: 7 }) +
      many(2, index => {
        // Two signals, at 304 and 346, to the right of the station front, which ends at 277.
        const x = 304 + index * 42;
        // The housing is painted over the post and spans 36 to 54, which hides the post's top at
        // 50. The lamps come after it, or they would be covered; their centres at 49 and 41 with a
        // radius of 2.4 keep both inside the 8 wide housing, 3.2 apart. The colour of the upper
        // lamp depends on the index, so the two signals show different lights.
        return (
          line(
            [
              [x, 0],
              [x, 50],
            ],
            ink.deep,
            2,
          ) +
          box(x - 4, 36, 8, 18, ink.deep) +
          disc(x, 49, 2.4, index ? '#F0525A' : '#5CE0A0') +
          disc(x, 41, 2.4, index ? ink.wall : ink.wall)
        );
      }),
  },
} satisfies Record<string, Place>;
