import { Circle, Svg } from 'react-native-svg';

import { Colours } from '@/components/shared/tokens';

const WIDTH = 216;
const HEIGHT = 110;
const CENTRE = 108;
const RADIUS = 99;
const HALF = Math.PI * RADIUS;
const OUTLINE = 1;

/** One dash covers the upper half of the circle, and the gap covers the rest. */
const halfCircle = {
  cx: CENTRE,
  cy: CENTRE,
  r: RADIUS,
  strokeWidth: 14,
  strokeDasharray: [HALF, 2 * HALF],
  transform: `rotate(180 ${CENTRE} ${CENTRE})`,
};

type ArcProps = {
  fraction: number;
  colour: string;
  /** For a colour that can't be told from the empty part. */
  outline?: string;
};

/** Fills clockwise, from the left end. */
export const Arc = ({ fraction, colour, outline }: ArcProps) => (
  <Svg width={WIDTH} height={HEIGHT} fill="none">
    <Circle {...halfCircle} stroke={Colours.Greyscale.MistGrey} />
    {outline && fraction > 0 && (
      <Circle
        testID="gauge-outline"
        {...halfCircle}
        stroke={outline}
        strokeWidth={halfCircle.strokeWidth + 2 * OUTLINE}
        strokeDasharray={[HALF * fraction + OUTLINE, 2 * HALF]}
      />
    )}
    <Circle
      testID="gauge-fill"
      {...halfCircle}
      stroke={colour}
      strokeDashoffset={HALF * (1 - fraction)}
    />
  </Svg>
);
