/*
 * Builds the British places as SVG strings, with the ground at y 0 and later pieces painted over
 * earlier ones. The clock tower and the long palace are fixed strings drawn around their own
 * origin and moved into place with at, while the wheel takes its centre and radius directly. That
 * lets the export show the same parts twice, once in a full scene and once as a tighter
 * attraction.
 */
import type { Place } from '../scene';
import {
  arcade,
  at,
  box,
  clock,
  disc,
  INK,
  LAMP,
  line,
  many,
  ring,
  sand,
  shape,
  slate,
  tower,
  wall,
  white,
  HAZE,
} from '../shapes';
import { bushes, EDGE, hills, skyline, street, tree, trees } from '../town';

/**
 * The shaft is straight for the first half of high and then narrows to a point: 152 and 18 give a
 * shaft up to 161 and a tip at 170.
 */
const pinnacle = (x: number, y: number, high: number) =>
  tower(x, `1.8,${y} 1.8,${y + high * 0.5} 0,${y + high}`, sand);

const bigBen =
  tower(0, '13,0 13,116', sand) +
  many(5, index => line(`M${index * 4.4 - 8.8} 6V112`, sand.shade, 0.9)) +
  many(7, index => box(-13, 14 + index * 15, 26, 1.1, sand.shade)) +
  tower(0, '13,116 15.5,119 15.5,150 16.5,152', sand) +
  clock(0, 134.5, 12) +
  arcade(-10.5, 153, 6, 4.2, 2.6, 9, INK) +
  tower(0, '13,152 13,164 15,165', sand) +
  arcade(-9.6, 154, 5, 4.8, 2.8, 8, INK) +
  tower(0, '14,165 8,180', slate) +
  many(3, index => box(index * 5 - 6, 169, 2, 3.4, LAMP)) +
  tower(0, '6,180 6,187 7,188', sand) +
  arcade(-3.4, 181, 3, 3.4, 1.8, 5, INK) +
  tower(0, '6.4,188 0.8,201 0.6,208', slate) +
  pinnacle(-14, 152, 18) +
  pinnacle(14, 152, 18);

/**
 * The 75 windows, 8 apart, fill the 600 width, and the first of each three is dark. Pinnacles
 * start at 40, below the wall top at 44, so their feet overlap it. Moved by -134, the right end
 * lands at -34, behind the clock tower.
 */
const parliament =
  wall(-500, 0, 600, 44, sand) +
  box(-500, 30, 600, 1.2, sand.shade) +
  many(75, index => box(index * 8 - 498, 14, 3.4, 13, index % 3 ? LAMP : INK)) +
  many(75, index => box(index * 8 - 498, 33, 3.4, 7, sand.shade)) +
  shape('-500,44 -496,58 96,58 100,44', slate.plain) +
  many(38, index => pinnacle(index * 16 - 492, 40, 20));

const londonEye = (x: number, y: number, radius: number) =>
  line(`M${x - 24} 0L${x} ${y}L${x + 24} 0`, white.plain, 3.4) +
  many(24, index => {
    // Steps of 15 degrees give 24 spokes. The cabins sit 3.4 outside the rim with radius 3, so y
    // must exceed radius + 6.4 to keep them off the ground; 80 and 62 leave 11.6.
    const turn = (index * Math.PI) / 12;
    const [dx, dy] = [Math.cos(turn), Math.sin(turn)];
    return (
      line(`M${x} ${y}L${x + dx * radius} ${y + dy * radius}`, white.plain, 0.5) +
      disc(
        x + dx * (radius + 3.4),
        y + dy * (radius + 3.4),
        3,
        dx + dy > 0 ? white.lit : white.shade,
      )
    );
  }) +
  ring(x, y, radius, white.lit, 2.2) +
  ring(x, y, radius - 4.5, white.plain, 0.9) +
  disc(x, y, 4.4, white.lit);

/**
 * In anyBritain the two pinnacles fall at -56 and -24, the edges of the tower centred on -40, so
 * moving that tower means moving them too.
 */
export const britain = {
  london: {
    sky: 'evening',
    light: [104, 78],
    behind: skyline(64, HAZE),
    landmark:
      londonEye(112, 80, 62) +
      at(-134, 0, parliament) +
      at(-40, 0, bigBen) +
      trees(0, 60, 26) +
      street(190, EDGE, 40, ['flat', 'pitched'], 34) +
      trees(60, 200, 20),
    attraction: londonEye(38, 66, 50) + at(-50, 0, bigBen, 0.96),
  },
  anyBritain: {
    sky: 'morning',
    light: [110, 80],
    behind: hills([40, 70, 46, 84, 60, 92, 50], HAZE),
    landmark:
      hills([30, 44, 24, 40, 58, 46, 30], '#3B8FA0') +
      hills([14, 20, 34, 22, 16, 34, 22], '#2C8F8B') +
      wall(-24, 0, 76, 36, sand) +
      shape('-28,36 -20,56 46,56 56,36', slate.plain) +
      arcade(-12, 10, 5, 12.5, 5, 17) +
      tower(-40, '16,0 16,82 18,83 18,88', sand) +
      many(2, index => pinnacle(index * 32 - 56, 86, 16)) +
      clock(-40, 70, 7) +
      arcade(-46, 40, 2, 12, 5, 16, INK) +
      street(-190, -72, 22, ['pitched'], 30) +
      street(86, 190, 22, ['pitched'], 30) +
      many(7, index => tree(index * 74 - 240, 34 + (index % 3) * 8)) +
      bushes(-EDGE, EDGE, 9),
  },
} satisfies Record<string, Place>;
