import { G, Path } from 'react-native-svg';

import { STAR_BLADE, STAR_GRID, STAR_LINE, STAR_TURNS } from '@/assets/brand/logo';

/** The brand's star as parts of a larger drawing. */
export function SparkBlades({ colour }: { colour: string }) {
  return STAR_TURNS.map(turn => (
    <G key={turn} rotation={turn} originX={STAR_GRID / 2} originY={STAR_GRID / 2}>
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
