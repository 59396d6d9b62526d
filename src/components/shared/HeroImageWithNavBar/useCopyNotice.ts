import { useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { logError } from '@/core/services/logError';
import { copyText } from '@/platform/clipboard';

const MOVE_MS = 400;
const READING_MS = 3000;

/** Copies a text and shows a notice. Its position is 0 when hidden and 1 when fully visible. */
export function useCopyNotice() {
  const [progress] = useState(() => new Animated.Value(0));
  const [isShown, setIsShown] = useState(false);
  const visit = useRef<Animated.CompositeAnimation>(undefined);

  const moveTo = (toValue: number, delay = 0) =>
    Animated.timing(progress, {
      toValue,
      delay,
      duration: MOVE_MS,
      easing: Easing.inOut(Easing.poly(4)),
      useNativeDriver: true,
      // Otherwise lists wouldn't draw further rows until the notice is gone.
      isInteraction: false,
    });

  async function copy(text: string) {
    try {
      await copyText(text);
    } catch (error) {
      logError('copyText', error);
      return;
    }
    // Otherwise the earlier notice's timer would end this one too soon.
    visit.current?.stop();
    setIsShown(true);
    visit.current = Animated.sequence([moveTo(1), moveTo(0, READING_MS)]);
    visit.current.start(({ finished }) => finished && setIsShown(false));
  }

  return { progress, isShown, copy };
}
