/*
 * Builds SVG markup for the Belgian places as plain strings, which paint in the order they are
 * joined, so a later piece covers an earlier one. Buildings are drawn around x 0, with the ground
 * at y 0 and y growing upwards. Two of them are functions and two are strings built once when the
 * module loads; the export sets them among streets, hills and trees from the town helpers. In a
 * tower profile each pair is a half width and a height.
 */
import type { Place } from '../scene';
import {
  arcade,
  area,
  box,
  brick,
  clock,
  disc,
  INK,
  LAMP,
  line,
  many,
  shape,
  slate,
  stone,
  tower,
  wall,
  white,
  HAZE,
} from '../shapes';
import { bushes, EDGE, hills, skyline, street, trees } from '../town';

/**
 * Layers a pale cap, a white glint at the upper right, a dark underside and five lamps over one
 * disc. Apart from the lamps, sizes are fractions of radius; the underside starts on the rim
 * because 0.94 squared plus 0.34 squared is about 1.
 */
const ball = (x: number, y: number, radius: number) =>
  disc(x, y, radius, '#8FA2DE') +
  area(
    `M${x - radius} ${y}A${radius} ${radius} 0 0 0 ${x + radius} ${y}A${radius} ${radius * 0.35} 0 0 1 ${x - radius} ${y}Z`,
    '#D3DCF8',
  ) +
  area(
    `M${x + radius * 0.2} ${y + radius * 0.96}A${radius} ${radius} 0 0 0 ${x + radius * 0.96} ${y + radius * 0.2}A${radius * 1.1} ${radius * 1.1} 0 0 1 ${x + radius * 0.2} ${y + radius * 0.96}Z`,
    '#FFFFFF',
  ) +
  area(
    `M${x - radius * 0.94} ${y - radius * 0.34}A${radius} ${radius} 0 0 1 ${x + radius * 0.94} ${y - radius * 0.34}A${radius * 1.3} ${radius} 0 0 0 ${x - radius * 0.94} ${y - radius * 0.34}Z`,
    '#5566B8',
  ) +
  many(5, index => box(x - radius * 0.6 + index * radius * 0.26, y - 1, 1.6, 1.6, LAMP));

/** Nine spheres, at the corners and the centre of a cube that stands on one corner. */
const atomium = () => {
  // Puts a corner on a flattened circle, as seen slightly from above. Positive depth is the far
  // side and raises the point: 42 degrees gives x 49, depth 0.67 and a lift of 8.7.
  const corner = (degrees: number, y: number) => {
    const turn = (degrees * Math.PI) / 180;
    return { x: Math.cos(turn) * 66, y: y + Math.sin(turn) * 13, depth: Math.sin(turn) };
  };
  // Both rings space their corners 120 degrees apart, and the second is turned 60 degrees from the
  // first, as on a cube balanced on its tip.
  const low = [282, 42, 162].map(degrees => corner(degrees, 72));
  const high = [342, 102, 222].map(degrees => corner(degrees, 128));
  const bottom = { x: 0, y: 22, depth: 0 };
  const middle = { x: 0, y: 100, depth: 0 };
  const top = { x: 0, y: 180, depth: 0 };
  // Inside these arrows ball is a corner, not the drawing function above. Low and high corners are
  // joined only when their x values differ by less than 90: those at 42 and 222 degrees lie at 49
  // and -49, 98 apart, so they get no rod.
  const rods = [
    ...low.flatMap(ball => [
      [ball, bottom],
      [ball, middle],
    ]),
    ...high.flatMap(ball => [
      [ball, top],
      [ball, middle],
    ]),
    ...low.flatMap(one =>
      high.filter(other => Math.hypot(one.x - other.x, 0) < 90).map(other => [one, other]),
    ),
    [bottom, top],
  ];
  // The farthest comes first, so nearer balls cover it. The three with depth 0 keep their order,
  // and are too far apart in height to overlap.
  const balls = [...low, ...high, bottom, middle, top].toSorted((a, b) => b.depth - a.depth);
  return (
    low.map(({ x, y }) => line(`M${x - 7} 0L${x} ${y}L${x + 7} 0`, '#6F80C8', 2.2)).join('') +
    rods
      .map(([from, to]) =>
        from && to
          ? line(`M${from.x} ${from.y}L${to.x} ${to.y}`, '#6F80C8', 5) +
            line(`M${from.x + 1} ${from.y}L${to.x + 1} ${to.y}`, '#C5D0F4', 2)
          : '',
      )
      .join('') +
    balls.map(({ x, y }) => ball(x, y, 17)).join('')
  );
};

/**
 * Each stage of the tall tower starts at the height where the one below ends: 82, 116, 143, 163.
 * Change one and the next must follow. The small pinnacles come last so that they cover those
 * joints.
 */
const antwerpCathedral =
  wall(-10, 0, 96, 58, stone) +
  shape('-14,58 -4,84 80,84 90,58', slate.plain) +
  shape('70,58 80,84 90,58', slate.lit) +
  arcade(4, 12, 6, 14, 7, 36) +
  tower(44, '7,80 7,90 8,91 5,97 1,104 0.6,116', slate) +
  tower(0, '17,0 17,78 18.5,79 18.5,82', stone) +
  arcade(-8, 10, 2, 16, 8, 44, INK) +
  arcade(-8, 60, 2, 16, 6, 16, INK) +
  tower(-52, '17,0 17,74 18.5,75 18.5,80 13,81 13,92 0,100', stone) +
  arcade(-60, 10, 2, 16, 8, 44, INK) +
  wall(-35, 0, 18, 66, stone) +
  shape('-37,66 -26,84 -15,66', stone.plain) +
  disc(-26, 52, 6, LAMP) +
  box(-31, 6, 10, 22, INK) +
  tower(0, '15,82 15,112 17,113 17,116', stone) +
  clock(0, 98, 9) +
  tower(0, '12,116 12,140 13.5,141 13.5,143', stone) +
  arcade(-6, 118, 2, 12, 5, 18, INK) +
  tower(0, '8.5,143 8.5,160 9.5,161 9.5,163', stone) +
  arcade(0, 145, 1, 1, 5, 13, INK) +
  tower(0, '6,163 5,175 5.6,176 3,184 1,192 0.6,204', stone) +
  [-15, 15].map(x => tower(x, '2,112 2,126 0,138', stone)).join('') +
  [-11, 11].map(x => tower(x, '1.6,140 1.6,152 0,162', stone)).join('');

const guillemins = () => {
  // The ribs run from x -150 to 150, inside the 156 half width, so the square root never gets a
  // negative number. At x 0 rise is 1 and the rib climbs from 80 to 130, just inside the band's
  // edges at 82 and 132.
  const ribs = many(33, index => {
    const x = -150 + index * 9.375;
    const rise = Math.sqrt(1 - (x / 156) ** 2);
    return line(
      `M${x} ${16 + rise * 64}C${x * 1.02} ${20 + rise * 84} ${x * 1.05} ${30 + rise * 92} ${x * 1.1} ${34 + rise * 96}`,
      white.shade,
      1.5,
    );
  });
  return (
    area(
      'M-172 12C-150 96 -70 132 0 132S150 96 172 12L156 12C134 66 70 82 0 82S-134 66 -156 12Z',
      white.plain,
    ) +
    ribs +
    line('M-172 12C-150 96 -70 132 0 132S150 96 172 12', white.lit, 3) +
    line('M-156 12C-134 66 -70 82 0 82S134 66 156 12', white.lit, 3) +
    area('M-152 12C-130 62 -70 78 0 78S130 62 152 12Z', '#FFCF9E') +
    many(21, index => {
      // These bars stop under the glowing opening's curve: at x 0 the bar reaches 76, below the
      // top at 78.
      const x = -140 + index * 14;
      return line(`M${x} 8V${14 + Math.sqrt(1 - (x / 154) ** 2) * 62}`, '#C98DA9', 1.4);
    }) +
    box(-156, 26, 312, 3.4, white.plain) +
    many(13, index => disc(index * 22 - 132, 23, 1.6, '#FFFFFF'))
  );
};

/**
 * The stages meet at 97, 134 and 177. The corner pinnacles start 2 below the first two joints, so
 * no gap shows.
 */
const brugesBelfry =
  wall(-62, 0, 124, 46, brick) +
  shape('-66,46 -54,64 54,64 66,46', slate.plain) +
  arcade(-52, 10, 10, 11.6, 5.5, 24) +
  tower(0, '22,0 22,92 24,93 24,97', brick) +
  arcade(-11, 54, 2, 22, 8, 30, INK) +
  tower(0, '18,97 18,130 20,131 20,134', brick) +
  clock(0, 112, 10) +
  tower(0, '12,134 12,172 13.5,173 13.5,177', brick) +
  arcade(-6, 138, 2, 12, 5, 28, INK) +
  [-21, 21].map(x => tower(x, '2.6,95 2.6,108 0,122', brick)).join('') +
  [-17, 17].map(x => tower(x, '2.2,132 2.2,144 0,156', brick)).join('') +
  tower(0, '1,177 0.6,196', brick);

/**
 * The satisfies clause checks each entry against Place but keeps the exact keys for callers. Order
 * inside landmark matters: in brussels the trees come last and stand in front. Some entries leave
 * out light or attraction.
 */
export const belgium = {
  brussels: {
    sky: 'evening',
    behind: skyline(40, HAZE),
    landmark:
      street(-EDGE, -110, 34, ['flat', 'bell', 'steps']) +
      street(116, EDGE, 34, ['steps', 'flat', 'bell']) +
      atomium() +
      trees(-118, -20, 22) +
      trees(26, 124, 22),
    attraction: atomium(),
  },
  antwerp: {
    sky: 'evening',
    light: [116, 92],
    behind: skyline(44, HAZE),
    landmark:
      antwerpCathedral +
      street(-EDGE, -70, 50, ['steps', 'bell', 'steps']) +
      street(88, EDGE, 50, ['steps', 'steps', 'bell']),
  },
  liege: {
    sky: 'morning',
    light: [88, 158],
    behind: hills([70, 110, 130, 100, 128, 96, 80], HAZE),
    landmark:
      hills([60, 84, 92, 60, 96, 80, 50], '#3B77A8') +
      street(-EDGE, -150, 36, ['pitched', 'flat']) +
      street(150, EDGE, 36, ['pitched', 'flat']) +
      guillemins() +
      bushes(-190, -150, 10) +
      bushes(156, 196, 10),
  },
  anyBelgium: {
    sky: 'evening',
    behind: skyline(34, HAZE),
    landmark:
      street(-EDGE, -64, 48, ['steps', 'steps', 'bell']) +
      street(64, EDGE, 48, ['steps', 'bell', 'steps']) +
      brugesBelfry,
  },
} satisfies Record<string, Place>;
