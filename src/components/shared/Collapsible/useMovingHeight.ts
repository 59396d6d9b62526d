/*
 * Animates a height between 0 and the last measured content height when `collapsed` changes. The
 * change is noticed during render, which sets `isMoving`. The effect then runs the timing, and its
 * end clears `isMoving`.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { LayoutChangeEvent } from 'react-native';

const MOVE_MS = 300;

/** The height is only set during the animation. After it, the content can change its size. */
export function useMovingHeight(collapsed: boolean) {
  const [height] = useState(() => new Animated.Value(0));
  const [contentHeight, setContentHeight] = useState(0);
  const [isMoving, setIsMoving] = useState(false);
  const [aim, setAim] = useState(collapsed);
  if (aim !== collapsed) {
    setAim(collapsed);
    setIsMoving(true);
  }

  useEffect(() => {
    const toValue = collapsed ? 0 : contentHeight;
    if (!isMoving) {
      height.setValue(toValue);
      return undefined;
    }
    const move = Animated.timing(height, {
      toValue,
      duration: MOVE_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    });
    move.start(({ finished }) => {
      // A stopped run reports `finished` as false, so one that gives way to a new target doesn't
      // end the movement.
      if (finished) setIsMoving(false);
    });
    return () => move.stop();
  }, [collapsed, contentHeight, height, isMoving]);

  return {
    isMoving,
    height,
    measure: ({ nativeEvent }: LayoutChangeEvent) => {
      // Layouts while collapsed are ignored, which keeps the last open height as the next target.
      if (!collapsed) setContentHeight(nativeEvent.layout.height);
    },
  };
}
