import { Animated } from 'react-native';

import { Spark } from '@/components/shared/Spark';

type TurningStarProps = {
  /** One full turn as it goes from 0 to 1. */
  progress: Animated.Value | Animated.AnimatedInterpolation<number>;
  size: number;
};

/** The star used by the loader and the pull indicator. */
export function TurningStar({ progress, size }: TurningStarProps) {
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ width: size, height: size, transform: [{ rotate }] }}>
      <Spark colour="#FFFFFF" size={size} />
    </Animated.View>
  );
}
