/*
 * Builds the star by turning one blade around the middle of the grid, once per entry of
 * `STAR_TURNS`. It returns bare groups, which need an `Svg` around them.
 */
import { G, Path } from 'react-native-svg';

import { STAR_BLADE, STAR_GRID, STAR_LINE, STAR_TURNS } from '@/assets/brand/logo';

const middle = STAR_GRID / 2;

/** The brand's star, to be placed inside another drawing. */
export function SparkBlades({ colour }: { colour: string }) {
  return STAR_TURNS.map(turn => (
    <G key={turn} transform={`rotate(${turn} ${middle} ${middle})`}>
      <Path
        d={STAR_BLADE}
        fill={colour}
        stroke={colour}
        strokeWidth={STAR_LINE}
        strokeLinejoin="round"
      />
    </G>
  ));
}
