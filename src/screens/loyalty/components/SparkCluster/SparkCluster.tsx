import { G, Svg } from 'react-native-svg';

import { STAR_GRID } from '@/assets/brand/logo';
import { SparkBlades } from '@/components/shared/Spark';

const GRID = 100;

/** From the large star in the corner to the small ones around it. */
const stars = [
  { x: 42, y: 44, size: 62 },
  { x: 16, y: 62, size: 26 },
  { x: 64, y: 14, size: 22 },
  { x: 34, y: 30, size: 12 },
];

/** The stars of the highest tier. */
export const SparkCluster = ({ colour, size = GRID }: { colour: string; size?: number }) => (
  <Svg aria-hidden width={size} height={size} viewBox={`0 0 ${GRID} ${GRID}`}>
    {stars.map(star => (
      <G
        key={star.size}
        transform={`translate(${star.x} ${star.y}) scale(${star.size / STAR_GRID})`}
      >
        <SparkBlades colour={colour} />
      </G>
    ))}
  </Svg>
);
