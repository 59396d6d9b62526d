import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';

/** How far a hidden toast is moved down, whatever its height. */
export const MAX_FEEDBACK_HEIGHT = 128;

const SLIDE_MS = 600;
const READING_MS = 5000;

/** The toast's vertical offset. Setting the same message again doesn't restart the time. */
export function useSlide(text: string | null | undefined, onEnded?: () => void) {
  const [offset] = useState(() => new Animated.Value(MAX_FEEDBACK_HEIGHT));
  const reportEnd = useEffectEvent(() => onEnded?.());

  useEffect(() => {
    if (!text) {
      offset.setValue(MAX_FEEDBACK_HEIGHT);
      return undefined;
    }
    // Otherwise a list behind the toast wouldn't draw further rows until the toast is gone.
    const slideTo = (toValue: number, delay = 0) =>
      Animated.timing(offset, {
        toValue,
        delay,
        duration: SLIDE_MS,
        useNativeDriver: true,
        isInteraction: false,
      });
    const visit = Animated.sequence([slideTo(0), slideTo(MAX_FEEDBACK_HEIGHT, READING_MS)]);
    visit.start(({ finished }) => {
      if (finished) reportEnd();
    });
    return () => visit.stop();
  }, [text, offset]);

  return offset;
}
