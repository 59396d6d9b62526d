import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';

import { STAR_GRID } from '@/assets/brand/logo';
import { SparkBlades } from '@/components/shared/Spark';
import { Colours } from '@/components/shared/tokens';

export type AnimatedStarLogoProps = {
  color?: string;
  /** Turns for as long as it is shown, instead of once. */
  loop?: boolean;
  /** Its size; the star fills it. */
  style?: StyleProp<ViewStyle>;
};

const TURN_MS = 1400;

export function AnimatedStarLogo({
  color = Colours.Core.CoreNavy,
  loop = false,
  style,
}: AnimatedStarLogoProps) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const turn = Animated.timing(progress, {
      toValue: 1,
      duration: TURN_MS,
      easing: Easing.inOut(Easing.cubic),
      useNativeDriver: true,
      // Lists wait with their rows for the end of an interaction, and this one may never end.
      isInteraction: false,
    });
    const movement = loop ? Animated.loop(turn) : turn;
    movement.start();
    return () => movement.stop();
  }, [loop, progress]);

  // Half a turn lands on the same picture, so the next one starts without a jump.
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });

  return (
    <Animated.View style={[styles.logo, style, { transform: [{ rotate }] }]}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${STAR_GRID} ${STAR_GRID}`}>
        <SparkBlades colour={color} />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ logo: { width: STAR_GRID, height: STAR_GRID } });
