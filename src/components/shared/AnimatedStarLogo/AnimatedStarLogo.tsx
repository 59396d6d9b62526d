import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';

import { STAR_GRID } from '@/assets/brand/logo';
import { SparkBlades } from '@/components/shared/Spark';
import { Colours } from '@/components/shared/tokens';

export type AnimatedStarLogoProps = {
  color?: string;
  /** Keeps turning instead of turning once. */
  loop?: boolean;
  /** The size of the box, which the star fills. */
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
      // Lists draw further rows only when no interaction is running, and this animation may never
      // end.
      isInteraction: false,
    });
    const movement = loop ? Animated.loop(turn) : turn;
    movement.start();
    return () => movement.stop();
  }, [loop, progress]);

  // The star looks the same after half a turn, so the loop restarts without a jump.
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
