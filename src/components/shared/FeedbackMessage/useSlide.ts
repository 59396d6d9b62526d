import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';

/** How far below its resting place a hidden toast waits, whatever its own height. */
export const MAX_FEEDBACK_HEIGHT = 128;

const SLIDE_MS = 600;
const READING_MS = 5000;

/** The offset from the resting place. The same message set again doesn't last longer. */
export function useSlide(text: string | null | undefined, onEnded?: () => void) {
  const [offset] = useState(() => new Animated.Value(MAX_FEEDBACK_HEIGHT));
  const reportEnd = useEffectEvent(() => onEnded?.());

  useEffect(() => {
    if (!text) {
      offset.setValue(MAX_FEEDBACK_HEIGHT);
      return undefined;
    }
    // A list behind the toast draws its next rows only when no interaction is going on.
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
