/*
 * Draws the star as an SVG of its own. The view box spans `STAR_GRID` units whatever the `size`,
 * so the blades keep their coordinates and simply scale.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';

import { STAR_GRID } from '@/assets/brand/logo';

import { SparkBlades } from './SparkBlades';

export type SparkProps = {
  colour: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
};

/** The brand's star, used as decoration. */
export function Spark({ colour, size = STAR_GRID, style }: SparkProps) {
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${STAR_GRID} ${STAR_GRID}`} style={[style]}>
      <SparkBlades colour={colour} />
    </Svg>
  );
}
