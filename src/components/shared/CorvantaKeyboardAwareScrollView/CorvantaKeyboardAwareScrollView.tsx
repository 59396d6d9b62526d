import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import type { KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';

import { isAndroid } from '@/config/device';

import type { CorvantaKeyboardAwareScrollViewProps } from './types';
import { useScrollHandle } from './useScrollHandle';

/** Keeps the focused field above the keyboard. A button works at the first press while it is open. */
export function CorvantaKeyboardAwareScrollView({
  ref,
  enableOnAndroid = true,
  extraScrollHeight = 0,
  keyboardOpeningTime = 0,
  ...scrollView
}: CorvantaKeyboardAwareScrollViewProps) {
  const isWanted = keyboardOpeningTime < Number.MAX_SAFE_INTEGER;
  return (
    <KeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
      {...scrollView}
      ref={useScrollHandle<KeyboardAwareScrollViewRef>(ref)}
      bottomOffset={extraScrollHeight}
      enabled={isWanted && (enableOnAndroid || !isAndroid)}
    />
  );
}
