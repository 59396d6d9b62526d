/*
 * Builds the French places as SVG strings, on the same plan throughout: y grows upwards, and a
 * piece joined later paints over what came before. Most buildings are constants made once at load,
 * while shapes needed in several sizes or colours are functions. The export combines them with
 * streets, hills and trees, and borrows the control tower from the netherlands module. Some
 * buildings are drawn high up because they stand on a hill, so their attraction versions shift
 * them down again. Lamp patterns and varied heights come from arithmetic on the index, never from
 * random numbers, so the output is the same on each run.
 */
import type { Place } from '../scene';
import {
  arcade,
  arch,
  area,
  at,
  battlements,
  blue,
  box,
  brick,
  clock,
  cupola,
  disc,
  dome,
  gold,
  INK,
  LAMP,
  leaf,
  line,
  many,
  rose,
  sand,
  shape,
  slate,
  stone,
  tower,
  wall,
  white,
  HAZE,
} from '../shapes';
import {
  bushes,
  EDGE,
  cypress,
  harbour,
  hills,
  pine,
  pines,
  plane,
  skyline,
  street,
  tree,
  trees,
} from '../town';
import { controlTower } from './netherlands';

/** Half the width of the Eiffel Tower at each height. */
const eiffelHalf = (y: number) => Number((1.6 + 39 * ((204 - y) / 204) ** 3).toFixed(1));

/**
 * The colour set can be swapped, so the attraction can use rose while the scene keeps brick. The
 * outline is sampled from eiffelHalf, which gives 40.6 at the ground and 1.7 at 174.
 */
const eiffelTower = (iron = brick) => {
  const { lit, plain, shade } = iron;
  // Thirty samples, from 0 to 174. The box at 172 covers the cut top, and the mast carries on from
  // 176.
  const heights = Array.from({ length: 30 }, (_, index) => index * 6);
  // Makes a closed strip between two fractions of the half width, going up one side and back down
  // the other. Without the reversal the polygon would cross itself. At the ground, -1 and -0.7
  // span -40.6 to -28.4.
  const edge = (from: number, to: number) =>
    heights.map(y => `${eiffelHalf(y) * from},${y}`).join(' ') +
    ' ' +
    heights
      .toReversed()
      .map(y => `${eiffelHalf(y) * to},${y}`)
      .join(' ');
  const outline = heights.map(y => `L${-eiffelHalf(y)} ${y}`).join('');
  const back = heights
    .toReversed()
    .map(y => `L${eiffelHalf(y)} ${y}`)
    .join('');
  // These subpaths become holes through the evenodd fill rule: the arch between the feet, and a
  // narrower gap from 42 to 66 between the two platforms.
  const openings = 'M-24 -1C-22 17 -13 31 0 31S22 17 24 -1ZM-11 42L-6 66H6L11 42Z';
  // Each step draws a cross 6 high on both sides, from 8 up to 170. The gap value says where a
  // leg's inner edge lies, as a share of the half width.
  const bars = many(27, index => {
    const low = 8 + index * 6;
    const [a, b] = [eiffelHalf(low), eiffelHalf(low + 6)];
    // Low down each leg is 14 wide: at 8 the half width is 36.2, so the share is 0.61 and the
    // inner edge lies at 22.2. From 32 to 62 it is a fixed 0.52, and above that 0 lets both sides
    // meet in the middle.
    const gap = low < 30 ? 1 - 14 / a : low < 64 ? 0.52 : 0;
    return [-1, 1]
      .map(side =>
        line(
          `M${side * a} ${low}L${side * b * gap} ${low + 6}M${side * a * gap} ${low}L${side * b} ${low + 6}`,
          shade,
          0.7,
        ),
      )
      .join('');
  });
  return (
    `<path fill="${plain}" fill-rule="evenodd" d="M${-eiffelHalf(0)} 0${outline}${back}Z${openings}"/>` +
    shape(edge(-1, -0.7), shade) +
    shape(edge(0.72, 1), lit) +
    bars +
    line('M-24 0C-22 17 -13 31 0 31S22 17 24 0', lit, 1.6) +
    box(-27, 34, 54, 5, shade) +
    box(-28, 38.4, 56, 1.8, lit) +
    box(-14, 65, 28, 3.6, shade) +
    box(-14.6, 68, 29.2, 1.5, lit) +
    box(-4.6, 172, 9.2, 4, shade) +
    box(-5, 175.4, 10, 1.2, lit) +
    tower(0, '3,176 3,181 1.6,185 0.7,188 0.6,205', iron) +
    many(9, index => disc(-16 + index * 4, 36.4, 0.8, LAMP))
  );
};

/**
 * Here x is the left end of the main wall, not the centre, and size scales the whole house from
 * that corner. At x 24 and size 1.2 the roof runs from 12 to about 91, which leaves room for the
 * pines at 4 and 96.
 */
const chalet = (x: number, size: number) =>
  at(
    x,
    0,
    wall(0, 0, 46, 22, white) +
      wall(-2, 20, 50, 14, brick) +
      many(4, index => box(4 + index * 11, 23, 5.5, 7, LAMP)) +
      many(3, index => box(6 + index * 14, 14, 6, 6, LAMP)) +
      shape('-10,30 23,54 56,30 52,28 23,48 -6,28', white.lit) +
      shape('-2,32 23,50 48,32', brick.shade) +
      box(18, 33, 9, 8, LAMP) +
      box(36, 42, 5, 12, brick.plain) +
      box(35, 53, 7, 2.5, white.lit),
    size,
  );

/**
 * The later shapes repeat points of the first one's ridge, such as -18,198 and 92,96. Move a peak
 * in one and it must move in the others, or the snow and shading will leave the edge.
 */
const summit =
  shape('-190,0 -112,92 -88,84 -18,198 14,164 30,172 92,96 118,104 210,0', slate.plain) +
  shape('-18,198 14,164 30,172 92,96 118,104 210,0 20,0 8,60 -4,96 6,130', blue.plain) +
  shape('-18,198 14,164 30,172 92,96 70,92 58,110 44,98 30,126 16,112 8,134 -2,120', white.lit) +
  shape('-18,198 -66,120 -50,122 -40,108 -26,128 -14,112 -2,120 -6,150', white.shade) +
  shape('-112,92 -140,59 -124,64 -112,50 -100,66 -92,62 -78,100 -88,84', white.shade) +
  shape('92,96 118,104 150,68 134,70 124,58 112,76 104,72', white.lit);

/**
 * The rows fan out towards the viewer. For index 7, x is 62: the strip is 12 wide around 26 at y
 * 40, and 38 wide around 77.5 at y -4. The spaces between strips show the darker field box, which
 * must be painted first and also ends at 40.
 */
const lavender = many(13, index => {
  const x = (index - 6) * 62;
  return area(
    `M${x * 0.42 - 6} 40L${x * 0.42 + 6} 40L${x * 1.25 + 19} -4L${x * 1.25 - 19} -4Z`,
    index % 2 ? '#8A5BD0' : '#A678E6',
  );
});

/**
 * The ground line is 30 here, not 0. The scene lifts it by 8, so the walls start at 38, just below
 * the field's top edge.
 */
const farmhouse =
  wall(0, 30, 62, 30, sand) +
  shape('-4,60 6,72 58,72 66,60', '#D2607E') +
  shape('50,60 58,72 66,60', '#F08F93') +
  wall(62, 30, 30, 20, stone) +
  shape('60,50 66,58 90,58 96,50', '#D2607E') +
  many(3, index => box(9 + index * 17, 44, 6, 9, index === 1 ? blue.plain : LAMP)) +
  arch(30, 30, 9, 13, INK) +
  tower(-18, '8,30 8,78 9.5,79 9.5,82', stone) +
  arch(-18, 62, 6, 12, INK) +
  line('M-24 82Q-18 100 -12 82M-18 82V98', INK, 1);

/**
 * The mountain's foot is at 34, and the scene hides it behind the field, which reaches 40 and is
 * painted later. The lit and snowy shapes share ridge points with the first.
 */
const victoire =
  shape(
    '-330,34 -210,78 -140,92 -64,150 -30,160 2,182 44,172 86,178 170,118 250,92 360,34',
    rose.plain,
  ) +
  shape('2,182 44,172 86,178 170,118 250,92 360,34 60,34 30,96 44,130', sand.lit) +
  shape('2,182 -30,160 -64,150 -100,121 -70,124 -52,108 -30,128 -10,116 8,150', stone.plain) +
  shape('44,172 86,178 170,118 140,122 120,108 96,132 76,118 58,142', '#FFF0D8');

/**
 * The base is at 26, and the attraction scales it by 0.92 and lowers it by 18, leaving it near 6.
 * Each crown must match its tower: the one at -84 widens to 19, so its battlements start at -103,
 * are 38 wide and sit at its top, 136.
 */
const palace =
  wall(-92, 26, 150, 64, sand) +
  many(6, index => arch(-78 + index * 25, 34, 13, 44, sand.shade)) +
  many(6, index => box(-80.5 + index * 25, 44, 4, 12, LAMP)) +
  battlements(-92, 90, 150, sand.plain, 6) +
  tower(-84, '17,26 17,128 19,130 19,136', sand) +
  battlements(-103, 136, 38, sand.lit, 6) +
  tower(-24, '13,26 13,108 15,110 15,115', sand) +
  battlements(-39, 115, 30, sand.lit, 5) +
  tower(50, '17,26 17,140 19,142 19,149', sand) +
  battlements(31, 149, 38, sand.lit, 6) +
  arcade(-89, 100, 2, 10, 4, 14, INK) +
  arcade(45, 112, 2, 10, 4, 14, INK) +
  tower(92, '13,26 13,112 14.5,113 14.5,118 10,119 10,136 11,137', stone) +
  arcade(88, 120, 2, 9, 4, 13, INK) +
  tower(92, '9,137 4,150 4,156', stone) +
  tower(92, '2.6,156 3.4,166 1.6,174 2,178 0.6,182', gold);

/** The bridge has ended in the middle of the river for centuries. */
const brokenBridge =
  `<path fill="${stone.plain}" fill-rule="evenodd" d="M-210 0V40Q-100 48 26 40L30 30 26 22 28 0Z${many(
    4,
    index => `M${-196 + index * 57} -1V10a21 21 0 0 0 42 0V-1Z`,
  )}"/>` +
  line('M-210 41Q-100 49 26 41', white.lit, 2.4) +
  wall(-52, 42, 28, 20, stone) +
  shape('-55,62 -38,74 -21,62', '#D2607E') +
  arch(-38, 44, 7, 13, INK);

/**
 * The remainder varies mast heights between 58 and 83 in a fixed pattern: index 1 gives 75 and
 * index 2 gives 66. The hull is drawn after the mast and hides its foot at 14.
 */
const oldPort = many(9, index => {
  const x = -186 + index * 46;
  const high = 58 + ((index * 17) % 26);
  return (
    line(`M${x} 14V${high}`, white.lit, 1.5) +
    line(`M${x} ${high}L${x + 15} 17M${x} ${high}L${x - 11} 16`, white.plain, 0.7) +
    shape(`${x - 14},17 ${x + 17},17 ${x + 12},9 ${x - 10},9`, index % 2 ? white.lit : blue.lit)
  );
});

/**
 * The flat top at 86, from -52 to 52, carries the church, whose base starts 4 lower and is
 * slightly narrower. Change this height and the church will float or sink.
 */
const limestone =
  shape('-180,0 -120,40 -84,48 -52,86 52,86 78,56 112,44 170,0', stone.plain) +
  shape('30,86 52,86 78,56 112,44 170,0 70,0 60,40', stone.lit) +
  shape('-180,0 -120,40 -84,48 -60,76 -70,40 -90,0', leaf.plain) +
  shape('60,40 112,44 170,0 80,0', leaf.lit);

/**
 * Built for the hilltop, from 82 upwards. The attraction scales by 1.4 and lowers by 112, which
 * puts the base at 2.8. The rose stripes come before the bell openings, so the dark arches stay
 * unbroken.
 */
const notreDameDeLaGarde =
  wall(-46, 82, 92, 14, sand) +
  arcade(-36, 84, 6, 14.4, 6, 9, INK) +
  wall(-22, 96, 60, 32, stone) +
  many(5, index => box(-22, 99 + index * 6, 60, 2.4, rose.plain)) +
  arcade(-4, 100, 4, 11, 5, 18) +
  cupola(24, 128, 13, 18, slate) +
  tower(24, '2,145 2,150 0.6,157', gold) +
  tower(-24, '11,96 11,152 12.5,153 12.5,156', stone) +
  many(8, index => box(-35, 99 + index * 6.6, 22, 2.2, rose.plain)) +
  arcade(-29, 132, 2, 10, 4.6, 16, INK) +
  tower(-24, '8,156 8,170 9,171 9,173', stone) +
  tower(-24, '3,173 3.6,184 4.6,190 2,196 2.2,201 0.8,205', gold);

/**
 * Seven posts 13.2 apart leave six bays, one for each hanging curve. The posts rise to 79, past
 * the eaves at 76, and the roof and its trim are painted later to cover their tops. The scallops,
 * 12 at 9.5, exactly fill the 114 width of that trim. The figures follow the railing and so stand
 * in front of it.
 */
const bandstand =
  box(-46, 14, 92, 9, stone.plain) +
  box(-52, 12, 104, 4, stone.lit) +
  many(7, index => box(-41 + index * 13.2, 23, 2.6, 56, white.lit)) +
  many(6, index =>
    line(
      `M${-39.6 + index * 13.2} 66Q${-33 + index * 13.2} 80 ${-26.6 + index * 13.2} 66`,
      white.plain,
      1.5,
    ),
  ) +
  many(24, index => box(-41 + index * 3.5, 23, 0.9, 11, white.plain)) +
  box(-42, 33.5, 84, 1.6, white.lit) +
  shape('-56,78 -34,100 34,100 56,78', brick.plain) +
  shape('18,100 34,100 56,78 30,78', brick.lit) +
  shape('-56,78 -34,100 -20,100 -34,78', brick.shade) +
  box(-57, 76, 114, 3.4, white.lit) +
  many(12, index => area(`M${-57 + index * 9.5} 76q4.75 -8 9.5 0Z`, white.plain)) +
  tower(0, '15,100 15,106 17,107 3,122 1,124 0.7,136', brick) +
  disc(-7, 52, 3.6, INK) +
  area('M-12 23L-10 46Q-7 50 -4 46L-2 23Z', INK) +
  disc(4, 50, 3.4, '#7D0552') +
  area('M-2 23L1 44Q4 48 7 44L12 23Z', '#7D0552') +
  area('M-2 64C-8 69 -6 74 -2 71C2 74 4 69 -2 64Z', '#F0323B');

/**
 * The broken top piece starts at 136, where the larger wall ends, and spans the same 18 units.
 * Trees painted later in the scene stand in front of the slope.
 */
const crussol =
  shape('-330,0 -210,70 -168,112 -132,118 -110,104 -84,40 -60,0', sand.plain) +
  shape('-150,115 -132,118 -110,104 -84,40 -60,0 -130,0 -140,60', stone.lit) +
  wall(-166, 110, 18, 26, stone) +
  wall(-142, 116, 11, 18, stone) +
  shape('-166,136 -166,146 -160,146 -156,138 -148,140 -148,136', stone.plain);

/**
 * The shaft flares by 3 near the top to carry the battlements, and the roof and flag are measured
 * up from high. With half 13, high 138 and roof 58, it flares between 124 and 128, the tip is at
 * 196 and the pole ends at 206. The window sits 32 below high, so a smaller high would push it
 * under the ground.
 */
const keep = (x: number, half: number, high: number, roof: number) =>
  tower(x, `${half},0 ${half},${high - 14} ${half + 3},${high - 10} ${half + 3},${high}`, white) +
  battlements(x - half - 3, high, half * 2 + 6, white.lit, 4) +
  tower(x, `${half + 1},${high} ${half * 0.42},${high + roof * 0.5} 0,${high + roof}`, blue) +
  arch(x, high - 32, half * 0.7, 14, LAMP) +
  line(`M${x} ${high + roof}V${high + roof + 10}`, gold.plain, 1.2) +
  shape(`${x},${high + roof + 10} ${x + 10},${high + roof + 7} ${x},${high + roof + 4}`, '#FF8CDF');

const firework = (x: number, y: number, radius: number, colour: string) =>
  many(16, index => {
    // Sixteen rays, 22.5 degrees apart.
    const turn = (index * Math.PI) / 8;
    const [dx, dy] = [Math.cos(turn), Math.sin(turn)];
    // Odd rays are shorter, which gives a star shape. With radius 30 an even ray runs from 10.5 to
    // 30 with its dot at 34, while an odd one ends at 21.6.
    const long = radius * (index % 2 ? 0.72 : 1);
    return (
      line(
        `M${x + dx * long * 0.35} ${y + dy * long * 0.35}L${x + dx * long} ${y + dy * long}`,
        colour,
        1.6,
      ) + disc(x + dx * (long + 4), y + dy * (long + 4), 1.5, colour)
    );
  });

/**
 * Painted before the castle, so its towers cover any overlap. The highest burst reaches 207.5,
 * counting its dot, close to the tallest flagpole at 206.
 */
const fireworks =
  firework(-128, 158, 30, '#FF8CDF') +
  firework(134, 176, 26, '#FFD878') +
  firework(84, 146, 15, '#7FF0C8') +
  firework(-84, 110, 16, '#FFD878');

/**
 * The tall keeps come first so that the front wall hides their lower parts. The gate is two arches
 * from the same base, the wider pale one behind the gold one, which leaves a light frame. The low
 * side walls end at -52 and 52, where the main wall begins.
 */
const castle =
  keep(0, 13, 138, 58) +
  keep(-34, 9, 112, 44) +
  keep(34, 9, 120, 44) +
  keep(-62, 11, 78, 42) +
  keep(62, 11, 78, 42) +
  wall(-52, 0, 104, 60, rose) +
  battlements(-52, 60, 104, rose.lit, 5) +
  arcade(-40, 34, 2, 14, 6, 16) +
  arcade(26, 34, 2, 14, 6, 16) +
  shape('-22,60 0,86 22,60', blue.plain) +
  shape('6,60 0,86 22,60', blue.lit) +
  arch(0, 0, 26, 42, '#FFF0C0') +
  arch(0, 0, 18, 35, gold.plain) +
  disc(0, 66, 5, LAMP) +
  keep(-92, 9, 46, 30) +
  keep(92, 9, 46, 30) +
  wall(-84, 0, 32, 30, rose) +
  wall(52, 0, 32, 30, rose);

const fourviereHill =
  hills([0, 20, 44, 84, 92, 86, 60, 30, 0], leaf.plain) +
  hills([0, 0, 20, 54, 66, 70, 44, 10, 0], leaf.lit) +
  line('M-96 78L-88 170L-80 78M-94 96H-82L-92 118H-84L-90 142H-86', slate.plain, 1.8);

/**
 * The walls start at 84 and the towers at 80, to stand on the hill drawn before them. The
 * attraction scales by 1.3 and lowers by 62, which brings the walls to 47 on a green dome, with
 * houses added last in front.
 */
const fourviere =
  wall(-44, 84, 88, 46, white) +
  arcade(-32, 88, 5, 16, 8, 30, slate.plain) +
  shape('-48,130 0,152 48,130', white.lit) +
  shape('-34,132 0,147 34,132', white.shade) +
  disc(0, 138, 3.5, gold.plain) +
  [-46, 46]
    .map(
      x =>
        tower(x, '10,80 10,146 12,148 12,153', white) +
        arcade(x - 4, 124, 2, 8, 4, 16, slate.plain) +
        battlements(x - 12, 153, 24, white.lit, 4) +
        tower(x, '8,153 8,160 2,166 0.6,174', white),
    )
    .join('');

/**
 * Stages join at 118, 150 and 167, where the cupola sits. The scene moves it to 18, so its ledge,
 * half width 18, covers 0 to 36, and the street on the right starts at 36.
 */
const lilleBelfry =
  tower(0, '16,0 16,112 18,114 18,118', brick) +
  many(7, index => box(-16, 8 + index * 15, 32, 2, white.plain)) +
  arcade(-7, 60, 2, 14, 6, 34) +
  clock(0, 104, 8) +
  tower(0, '14,118 14,146 16,147 16,150', white) +
  arcade(-8, 121, 3, 8, 5, 21, INK) +
  tower(0, '11,150 11,164 12.5,165 12.5,167', brick) +
  arcade(-5, 152, 2, 10, 4, 10) +
  cupola(0, 167, 10, 14, slate) +
  tower(0, '3,180 3,188 4,189 0.8,196 0.6,206', gold);

/**
 * Nine bays of 14 between ten pilasters. The arches take their centre, while the boxes take their
 * left edge, so -142, -145 and -147 all line up on one axis. The turret at -86 is the middle of
 * the wall.
 */
const oldExchange =
  wall(-150, 0, 128, 62, rose) +
  many(9, index => arch(-142 + index * 14, 4, 9, 22, LAMP)) +
  many(
    9,
    index => box(-145 + index * 14, 34, 6, 14, LAMP) + box(-147 + index * 14, 50, 10, 3, gold.lit),
  ) +
  many(10, index => box(-150.5 + index * 14, 0, 3, 62, gold.plain)) +
  box(-152, 28, 132, 2.4, gold.lit) +
  box(-153, 61, 134, 3, gold.lit) +
  shape('-152,64 -140,84 -32,84 -20,64', slate.plain) +
  many(5, index =>
    at(
      -134 + index * 24,
      64,
      box(0, 0, 9, 11, white.lit) + box(2, 2, 5, 6, LAMP) + shape('-2,11 4.5,17 11,11', rose.lit),
    ),
  ) +
  tower(-86, '8,84 8,100 9,101', white) +
  arcade(-90, 86, 2, 8, 4, 12, INK) +
  cupola(-86, 101, 8.5, 10, slate);

/**
 * The 26 bays run unbroken and the three pavilions are painted over them afterwards, so no bay has
 * to be left out. An upper window is dark when index % 5 is 2, as for 2, 7 and 12. Only the middle
 * pavilion, index 1, gets the clock and gold spire.
 */
const bourse =
  wall(-190, 0, 380, 62, stone) +
  many(26, index => arch(-183 + index * 14.64, 14, 8, 18, LAMP)) +
  many(26, index => box(-186 + index * 14.64, 38, 6.4, 14, index % 5 === 2 ? slate.plain : LAMP)) +
  box(-192, 33, 384, 1.8, white.lit) +
  box(-192, 60, 384, 3, white.lit) +
  shape('-190,63 -182,84 182,84 190,63', slate.plain) +
  box(-182, 83, 364, 1.8, slate.lit) +
  many(17, index =>
    at(-168 + index * 20.4, 66, box(0, 0, 6.5, 9, white.plain) + box(1.4, 1.4, 3.7, 5.5, LAMP)),
  ) +
  [-150, 0, 150]
    .map(
      (x, index) =>
        wall(x - 27, 0, 54, 70, white) +
        many(4, column => box(x - 22 + column * 13, 32, 3.6, 34, stone.plain)) +
        arcade(x - 14, 14, 3, 14, 8, 17) +
        many(3, pane => box(x - 17 + pane * 13, 38, 6.6, 20, LAMP)) +
        shape(`${x - 30},70 ${x},88 ${x + 30},70`, white.lit) +
        shape(`${x - 21},72 ${x},84 ${x + 21},72`, stone.plain) +
        (index === 1
          ? tower(x, '24,80 20,112 6,120 6,126', slate) +
            clock(x, 98, 7.5) +
            tower(x, '5,126 4,134 0.7,146', gold)
          : tower(x, '22,78 16,104 4,108', slate)),
    )
    .join('');

/**
 * The scene paints this before the long front, whose roof line reaches 84. The openings therefore
 * start at 94, where they stay visible.
 */
const peyBerland =
  tower(-96, '11,0 11,122 12.5,124 10,126 10,142 0.7,184 0.6,196', stone) +
  arcade(-100, 94, 2, 8, 4, 22, INK);

/**
 * Here x is the left edge. Widths are scaled from wide and the gable rises by 0.9 of it, so a 42
 * wide house has a 37.8 high roof.
 */
const halfTimbered = (x: number, wide: number, high: number, colour = white) => {
  // Floors are 19 high above a ground band of 16, so 54 gives 2 and 73 gives 3. Heights off that
  // pattern are rounded, and the band grows or shrinks.
  const floors = Math.round((high - 16) / 19);
  const middle = x + wide / 2;
  return (
    wall(x, 0, wide, high, colour) +
    many(floors, floor => {
      // Floor 0 is the top one: in a 54 high house the beams fall at 35 and 16. Its left window is
      // the dark one, because both pane and floor are 0 there.
      const y = high - 19 * (floor + 1);
      return (
        line(
          `M${x} ${y}H${x + wide}M${middle} ${y}v19M${x} ${y + 9}l${wide * 0.13} -9M${x + wide} ${y + 9}l${-wide * 0.13} -9`,
          brick.shade,
          1.8,
        ) +
        many(2, pane =>
          box(
            x + wide * (pane ? 0.61 : 0.17),
            y + 5,
            wide * 0.22,
            10,
            pane || floor ? LAMP : slate.plain,
          ),
        )
      );
    }) +
    line(`M${x} 0V${high}H${x + wide}V0`, brick.shade, 2) +
    shape(`${x - 4},${high} ${middle},${high + wide * 0.9} ${x + wide + 4},${high}`, '#C4577F') +
    shape(
      `${x + wide * 0.62},${high} ${middle},${high + wide * 0.9} ${x + wide + 4},${high}`,
      '#F08F93',
    ) +
    box(middle - 3, high + 7, 6, 7, LAMP)
  );
};

/**
 * The two front towers, centred on -26 and 22, leave a gap from -7 to 3 that the middle wall
 * fills. Only the left one continues above 113. The three bands come after the openings and cross
 * them.
 */
const strasbourgCathedral =
  wall(40, 0, 70, 74, sand) +
  arcade(52, 16, 4, 14, 7, 44) +
  shape('36,74 44,98 104,98 114,74', '#5FA08F') +
  tower(-26, '19,0 19,112', sand) +
  tower(22, '19,0 19,112', sand) +
  wall(-10, 0, 16, 112, sand) +
  disc(-2, 68, 13, sand.shade) +
  disc(-2, 68, 10.5, LAMP) +
  many(8, index => {
    // Each line runs through the centre, so eight over half a turn look like sixteen spokes. At
    // length 10 they stay inside the 10.5 window.
    const turn = (index * Math.PI) / 8;
    const [dx, dy] = [Math.cos(turn) * 10, Math.sin(turn) * 10];
    return line(`M${-2 - dx} ${68 - dy}L${-2 + dx} ${68 + dy}`, sand.shade, 1.2);
  }) +
  arcade(-31, 14, 2, 10, 5, 28, INK) +
  arcade(17, 14, 2, 10, 5, 28, INK) +
  arcade(-32, 52, 2, 12, 6, 42, INK) +
  arcade(16, 52, 2, 12, 6, 42, INK) +
  arch(-2, 8, 14, 34, INK) +
  many(3, index => box(-46, 46 + index * 32, 88, 2, sand.shade)) +
  box(-47, 110, 90, 3.4, sand.lit) +
  tower(-26, '14,113 14,150 16,151 16,153', sand) +
  arcade(-32, 116, 2, 12, 6, 32, INK) +
  [-44, -8].map(x => tower(x, '2.6,112 2.6,148 0,162', sand)).join('') +
  tower(-26, '13,153 9,164 9.5,165 5.5,178 6,179 3,190 1,194 0.7,208', sand);

/**
 * Walls lean outwards, from 104 at the foot to 112 at the top, with the roof parts stacked on from
 * 82.
 */
const roundTerminal =
  shape('-104,14 -112,82 112,82 104,14', slate.plain) +
  shape('62,14 68,82 112,82 104,14', slate.lit) +
  many(5, index => box(-110 + index, 20 + index * 12.5, 220 - index * 2, 2.4, white.shade)) +
  many(5 * 21, index => {
    // One index covers 5 rows of 21 windows: 25 is row 1, column 4. A window is dark when the
    // index divides by 5, and since 21 leaves 1, the dark ones move one column left in each higher
    // row.
    const row = Math.floor(index / 21);
    return box(-103 + (index % 21) * 10, 24.5 + row * 12.5, 6.4, 5.5, (index * 7) % 5 ? LAMP : INK);
  }) +
  box(-88, 82, 176, 9, white.shade) +
  box(-88, 90, 176, 2, white.lit) +
  many(11, index => box(-82 + index * 16, 84, 9, 4, LAMP)) +
  wall(-36, 92, 72, 12, slate);

/**
 * The street and church are raised by 20 to stand on the hills. The field lines are 18 apart at
 * the bottom and 10 at the top, so they seem to recede.
 */
const village =
  hills([20, 34, 26, 44, 60, 40, 28, 36, 20], '#2C8F8B') +
  many(8, index => line(`M${-180 + index * 18} 4L${-132 + index * 10} 38`, '#7FC6A4', 2.4)) +
  at(0, 20, street(-60, 84, 22, ['southern'], 24)) +
  at(
    8,
    20,
    tower(0, '11,0 11,84 12.5,85 12.5,88', sand) +
      clock(0, 74, 6.5) +
      arcade(-4, 48, 2, 8, 4.6, 14, INK) +
      tower(0, '12,88 0.8,128 0.6,136', slate) +
      wall(11, 0, 40, 34, sand) +
      shape('9,34 14,46 50,46 54,34', '#D2607E') +
      arcade(20, 8, 3, 11, 5, 17),
  );

/**
 * Each landmark runs from back to front: in avignon the harbour covers the town's foot and the
 * bridge comes after it. The attraction is optional and reuses the same parts, resized or lowered.
 * In smallStation the larger lamp discs have an alpha of 44 in hex, about 27 percent, and come
 * before the solid ones so that they look like a glow. The control tower precedes the round
 * terminal, and the plane comes last, in front of both.
 */
export const france = {
  paris: {
    sky: 'evening',
    behind: skyline(46, HAZE),
    landmark:
      street(-EDGE, -62, 52, ['mansard']) +
      street(62, EDGE, 52, ['mansard']) +
      eiffelTower() +
      trees(-70, -34, 24) +
      trees(40, 74, 24),
    attraction: eiffelTower(rose),
  },
  alps: {
    sky: 'morning',
    light: [118, 158],
    behind: shape(
      '-560,0 -560,70 -420,130 -360,90 -280,150 -220,96 -150,128 -80,70 120,60 190,132 240,92 320,154 400,96 560,140 560,0',
      HAZE,
    ),
    landmark:
      summit +
      hills([30, 22, 34, 20, 12, 22, 36, 24, 34], leaf.plain) +
      pines(-EDGE, -70, 46) +
      pines(110, EDGE, 46) +
      chalet(-58, 1) +
      chalet(24, 1.2) +
      pine(4, 0, 40) +
      pine(96, 0, 52),
  },
  provence: {
    sky: 'evening',
    light: [128, 160],
    behind: hills([60, 90, 70, 110, 120, 100, 84, 70, 60], HAZE),
    landmark:
      victoire +
      hills([34, 46, 38, 42, 40, 38, 44, 50, 36], leaf.plain) +
      box(-EDGE, -2, 2 * EDGE, 42, '#6E44B4') +
      lavender +
      at(-44, 8, farmhouse) +
      many(6, index => cypress(-176 + index * 17, 36, 48 + ((index * 13) % 26))) +
      many(5, index => cypress(78 + index * 24, 36, 42 + ((index * 17) % 30))) +
      many(8, index => cypress(-420 + index * 24, 36, 40 + ((index * 11) % 26))) +
      many(8, index => cypress(240 + index * 24, 36, 40 + ((index * 19) % 26))),
  },
  avignon: {
    sky: 'morning',
    light: [132, 166],
    behind: hills([40, 66, 50, 78, 60, 84, 56, 44], HAZE),
    landmark:
      hills([0, 0, 8, 30, 34, 16, 0, 0], leaf.plain) +
      palace +
      street(-EDGE, -116, 30, ['southern']) +
      street(112, EDGE, 30, ['southern']) +
      bushes(-120, 130, 12) +
      harbour +
      brokenBridge,
    attraction: at(0, -18, palace, 0.92),
  },
  marseille: {
    sky: 'morning',
    light: [112, 132],
    behind: hills([50, 84, 60, 96, 70, 90, 60, 44], HAZE),
    landmark:
      limestone +
      notreDameDeLaGarde +
      street(-EDGE, -100, 38, ['southern', 'flat']) +
      street(96, EDGE, 38, ['southern', 'flat']) +
      harbour +
      oldPort,
    attraction: at(0, -112, notreDameDeLaGarde, 1.4),
  },
  valence: {
    sky: 'morning',
    light: [116, 142],
    behind: shape('-560,0 -560,60 -300,72 60,66 100,92 240,98 300,84 420,102 560,90 560,0', HAZE),
    landmark:
      crussol +
      trees(-EDGE, -60, 38) +
      trees(64, EDGE, 42) +
      bandstand +
      bushes(-120, -52, 10) +
      bushes(56, 120, 10),
  },
  disneyland: {
    sky: 'night',
    light: [152, 92],
    behind: hills([24, 36, 28, 44, 34, 40, 26], HAZE),
    landmark:
      trees(-EDGE, -100, 34) + trees(104, EDGE, 34) + fireworks + castle + bushes(-110, 110, 9),
    attraction: at(0, 0, castle, 0.9),
  },
  lille: {
    sky: 'morning',
    light: [112, 130],
    behind: skyline(40, HAZE),
    landmark:
      street(-EDGE, -150, 50, ['bell', 'steps']) +
      at(16, 0, oldExchange) +
      at(18, 0, lilleBelfry) +
      street(36, EDGE, 56, ['bell', 'steps', 'bell']),
  },
  lyon: {
    sky: 'evening',
    light: [124, 150],
    behind: skyline(34, HAZE),
    landmark:
      fourviereHill +
      fourviere +
      street(-EDGE, EDGE, 50, ['southern', 'southern', 'flat'], 24) +
      trees(-190, 190, 17),
    attraction:
      dome(0, 0, 100, 52, leaf.plain) +
      at(0, -62, fourviere, 1.3) +
      street(-88, 90, 34, ['southern', 'flat'], 22),
  },
  bordeaux: {
    sky: 'evening',
    light: [104, 132],
    behind: skyline(50, HAZE),
    landmark:
      street(-EDGE, -190, 50, ['mansard']) +
      street(190, EDGE, 50, ['mansard']) +
      peyBerland +
      bourse,
  },
  strasbourg: {
    sky: 'evening',
    light: [122, 140],
    behind: hills([30, 50, 36, 56, 44, 52, 34], HAZE),
    landmark:
      street(-EDGE, -170, 40, ['pitched']) +
      street(170, EDGE, 40, ['pitched']) +
      strasbourgCathedral +
      halfTimbered(-176, 42, 54) +
      halfTimbered(-130, 36, 73, sand) +
      halfTimbered(-90, 40, 54) +
      halfTimbered(60, 38, 54, sand) +
      halfTimbered(102, 42, 73) +
      halfTimbered(148, 42, 54, sand),
  },
  parisAirport: {
    sky: 'night',
    light: [134, 146],
    behind: hills([14, 20, 16, 24, 18, 22, 14], HAZE),
    landmark:
      controlTower(-140, 124) +
      roundTerminal +
      box(-500, 14, 390, 12, white.shade) +
      many(26, index => box(-496 + index * 15, 16, 9, 6, LAMP)) +
      box(104, 14, 460, 12, white.shade) +
      many(30, index => box(112 + index * 15, 16, 9, 6, LAMP)) +
      plane(-44, 158, 1.1),
  },
  anyFrance: {
    sky: 'evening',
    light: [112, 84],
    behind: hills([50, 84, 60, 90, 70, 84, 56], HAZE),
    landmark:
      village +
      many(9, index => cypress(-250 + index * 22, 6, 44 + ((index * 13) % 24))) +
      many(7, index => tree(150 + index * 34, 36 + ((index * 7) % 12))) +
      bushes(-EDGE, EDGE, 9),
  },
  smallStation: {
    sky: 'evening',
    light: [124, 110],
    behind: hills([50, 84, 60, 96, 70, 90, 56], HAZE),
    landmark:
      hills([30, 46, 34, 52, 40, 48, 30], '#4F4FA8') +
      trees(-EDGE, -110, 46) +
      trees(130, EDGE, 40) +
      wall(-70, 0, 116, 62, sand) +
      many(4, index => arch(-54 + index * 28, 12, 14, 26, LAMP)) +
      many(4, index => box(-58 + index * 28, 44, 8, 11, LAMP)) +
      shape('-76,62 -64,84 40,84 52,62', slate.plain) +
      shape('32,62 40,84 52,62', slate.lit) +
      wall(-34, 0, 44, 78, stone) +
      shape('-40,78 -12,106 16,78', slate.plain) +
      shape('0,78 -12,106 16,78', slate.lit) +
      clock(-12, 74, 10) +
      many(2, index => arch(-22 + index * 20, 12, 12, 38, LAMP)) +
      box(-108, 40, 190, 3, brick.plain) +
      box(-108, 43, 190, 1.4, brick.lit) +
      many(10, index => area(`M${-108 + index * 19} 40q9.5 -8 19 0Z`, brick.plain)) +
      many(7, index => box(-100 + index * 29, 0, 2, 40, brick.shade)) +
      box(-50, 84, 8, 12, brick.plain) +
      [-132, 106]
        .map(
          x =>
            line(`M${x} 0V62M${x - 8} 62H${x + 8}`, INK, 2) +
            disc(x - 8, 58, 7, '#FFD87844') +
            disc(x + 8, 58, 7, '#FFD87844') +
            disc(x - 8, 58, 3, LAMP) +
            disc(x + 8, 58, 3, LAMP),
        )
        .join('') +
      bushes(-EDGE, -134, 10) +
      bushes(112, EDGE, 10),
  },
} satisfies Record<string, Place>;
