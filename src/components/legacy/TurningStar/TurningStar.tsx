import { Animated } from 'react-native';

import { Spark } from '@/components/shared/Spark';

type TurningStarProps = {
  /** One turn from 0 to 1. */
  progress: Animated.Value | Animated.AnimatedInterpolation<number>;
  size: number;
};

/** The star of the kit's loader and of its pull indicator. */
export function TurningStar({ progress, size }: TurningStarProps) {
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ width: size, height: size, transform: [{ rotate }] }}>
      <Spark colour="#FFFFFF" size={size} />
    </Animated.View>
  );
}
