import { ScrollView } from 'react-native';

import type { CorvantaKeyboardAwareScrollViewProps } from './types';
import { useScrollHandle } from './useScrollHandle';

/** Browsers scroll the focused field into view by themselves. */
export function CorvantaKeyboardAwareScrollView({
  ref,
  enableOnAndroid: _enableOnAndroid,
  extraScrollHeight: _extraScrollHeight,
  keyboardOpeningTime: _keyboardOpeningTime,
  ...scrollView
}: CorvantaKeyboardAwareScrollViewProps) {
  return <ScrollView {...scrollView} ref={useScrollHandle<ScrollView>(ref)} />;
}
