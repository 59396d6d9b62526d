import type { AnimationDocument } from '@/platform/animation/contract';

/**
 * Moving light for the background of the older club card: bars are drawn across a dark background
 * in an endless loop. The short property names are those of the player's format.
 */
const FRAMES_PER_SECOND = 30;
const FRAMES = 180;
const WIDTH = 375;
const HEIGHT = 668;

/** The side of the square that contains the bars, so that all can be rotated together. */
const FIELD = 750;
const BAR_WIDTH = 65;
const BAR_DISTANCE = 75;
const BAR_FRAMES = 129;

/** The start of each bar, by name. */
const BARS = {
  Vert: 0,
  'Vert 2': 5,
  'Vert 3': 10,
  'Vert 4': 15,
  'Vert 5': 20,
  'Vert 6': 25,
  'Vert 7': 30,
  'Vert 9': 34,
  'Vert 10': 39,
};

const still = <Value>(k: Value) => ({ a: 0, k });

/** Interpolates linearly between the values, at the given frames. */
const moving = (...steps: [frame: number, value: number][]) => ({
  a: 1,
  k: steps.map(([t, value], index) => {
    const next = steps[index + 1];
    if (!next) return { t, s: [value] };
    return { t, s: [value], e: [next[1]], i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };
  }),
});

type Place = { opacity?: number; turn?: number; position: number[]; middle: number[] };

const placed = ({ opacity = 100, turn = 0, position, middle }: Place) => ({
  o: still(opacity),
  r: still(turn),
  p: still([...position, 0]),
  a: still([...middle, 0]),
  s: still([100, 100, 100]),
});

const layer = { ddd: 0, sr: 1, ao: 0, bm: 0 };

/** One bar. It grows to its full length, stays, and shrinks from its start. */
const drawBar = (colour: number[]) => ({
  ...layer,
  ty: 4,
  ind: 1,
  nm: 'Vertline',
  ip: 0,
  op: BAR_FRAMES,
  st: 0,
  ks: { ...placed({ position: [0, 0], middle: [0, 0] }), o: moving([0, 10], [28, 100], [55, 10]) },
  shapes: [
    {
      ty: 'gr',
      it: [
        {
          ty: 'sh',
          ks: still({
            v: [0, FIELD].map(y => [BAR_WIDTH / 2, y]),
            i: [0, 0].map(() => [0, 0]),
            o: [0, 0].map(() => [0, 0]),
            c: false,
          }),
        },
        {
          ty: 'tm',
          m: 1,
          s: moving([32, 0], [63, 100]),
          e: moving([0, 0], [28, 100]),
          o: still(0),
        },
        {
          ty: 'st',
          c: still([...colour, 1]),
          o: still(100),
          w: still(BAR_WIDTH),
          lc: 1,
          lj: 1,
          ml: 4,
        },
        {
          ty: 'tr',
          p: still([0, 0]),
          a: still([0, 0]),
          s: still([100, 100]),
          r: still(0),
          o: still(100),
          sk: still(0),
          sa: still(0),
        },
      ],
    },
  ],
});

type Light = { name: string; turn: number; colour: [red: number, green: number, blue: number] };

const drawLight = ({ name, turn, colour }: Light): AnimationDocument => ({
  v: '4.10.1',
  fr: FRAMES_PER_SECOND,
  ip: 0,
  op: FRAMES,
  w: WIDTH,
  h: HEIGHT,
  nm: `${name} ip7`,
  ddd: 0,
  assets: [
    {
      id: 'comp_7',
      layers: [
        {
          ...layer,
          ty: 0,
          ind: 1,
          nm: `${name} 2`,
          refId: 'comp_8',
          ks: placed({ position: [FIELD / 2, FIELD / 2], middle: [FIELD / 2, FIELD / 2] }),
          w: FIELD,
          h: FIELD,
          ip: 0,
          op: 120,
          st: 0,
        },
      ],
    },
    {
      id: 'comp_8',
      layers: Object.entries(BARS).map(([nm, start], index) => ({
        ...layer,
        ty: 0,
        ind: index + 1,
        nm,
        refId: 'comp_9',
        ks: placed({
          opacity: 90,
          turn: index % 2 ? 180 : 0,
          position: [FIELD / 2 + (index - 4) * BAR_DISTANCE, FIELD / 2],
          middle: [BAR_WIDTH / 2, FIELD / 2],
        }),
        w: BAR_WIDTH,
        h: FIELD,
        ip: start,
        op: start + BAR_FRAMES,
        st: start,
      })),
    },
    { id: 'comp_9', layers: [drawBar(colour)] },
  ],
  layers: [
    {
      ...layer,
      ty: 0,
      ind: 1,
      nm: 'Ambrelle',
      refId: 'comp_7',
      ks: placed({ opacity: 40, turn, position: [187, 328], middle: [FIELD / 2, FIELD / 2] }),
      // The bars' frames are stretched by two, so that one loop fills the document.
      tm: moving([0, 0], [FRAMES, 3.296]),
      w: FIELD,
      h: FIELD,
      ip: 0,
      op: FRAMES,
      st: 0,
    },
  ],
});

/** Each tier has its own colour and direction. */
export const cardAnimations = {
  ambrelle: drawLight({ name: 'Ambrelle', turn: 24, colour: [0.62, 0.77, 1] }),
  dorance: drawLight({ name: 'Dorance', turn: -24, colour: [1, 0.66, 0.78] }),
  velline: drawLight({ name: 'Velline', turn: 66, colour: [1, 0.9, 0.62] }),
  altura: drawLight({ name: 'Altura', turn: -90, colour: [1, 1, 1] }),
};
