/*
 * Turns its content by running one animated value from 0 to 1 and mapping it to an angle, so that
 * 0.5 is 90 degrees.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { TURN_MS } from './turn';
import type { TurningProps } from './turn';

export function Turning({ loop, style, children }: TurningProps) {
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
    // A loop starts each round from 0 again, which looks the same as the 180 degrees just reached.
    // The cleanup stops the movement on unmount and before `loop` takes a new value.
    const movement = loop ? Animated.loop(turn) : turn;
    movement.start();
    return () => movement.stop();
  }, [loop, progress]);

  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return <Animated.View style={[style, { transform: [{ rotate }] }]}>{children}</Animated.View>;
}
