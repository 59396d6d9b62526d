/*
 * Draws the star as a vector image inside a box that turns it. The image fills the box, so `style`
 * sets the size, and `loop` is handed on to the turning part.
 */
import { StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';

import { STAR_GRID } from '@/assets/brand/logo';
import { SparkBlades } from '@/components/shared/Spark';
import { Colours } from '@/components/shared/tokens';

import { Turning } from './Turning';

export type AnimatedStarLogoProps = {
  color?: string;
  /** Keeps turning instead of turning once. */
  loop?: boolean;
  /** The size of the box, which the star fills. */
  style?: StyleProp<ViewStyle>;
};

export const AnimatedStarLogo = ({
  color = Colours.Core.CoreNavy,
  loop = false,
  style,
}: AnimatedStarLogoProps) => (
  <Turning loop={loop} style={[styles.logo, style]}>
    <Svg width="100%" height="100%" viewBox={`0 0 ${STAR_GRID} ${STAR_GRID}`}>
      <SparkBlades colour={color} />
    </Svg>
  </Turning>
);

/**
 * By default one unit of the drawing is one point. The caller's style comes later in the list and
 * replaces these sides.
 */
const styles = StyleSheet.create({ logo: { width: STAR_GRID, height: STAR_GRID } });
