import { ScrollView } from 'react-native';

import type { CorvantaKeyboardAwareScrollViewProps } from './types';
import { useKeptPosition } from './useKeptPosition';
import { useScrollHandle } from './useScrollHandle';
import { useSteadyPresses } from './useSteadyPresses';

/**
 * Browsers scroll the focused field into view by themselves. `keyboardDismissMode` is left out, since
 * it would take the focus away from that field again: to React Native Web every scroll is a drag.
 */
export function CorvantaKeyboardAwareScrollView({
  ref,
  enableOnAndroid: _enableOnAndroid,
  extraScrollHeight: _extraScrollHeight,
  keyboardOpeningTime: _keyboardOpeningTime,
  keyboardDismissMode: _keyboardDismissMode,
  maintainVisibleContentPosition,
  ...props
}: CorvantaKeyboardAwareScrollViewProps) {
  const scrollView = useScrollHandle<ScrollView>(ref);
  useKeptPosition(scrollView, maintainVisibleContentPosition);
  useSteadyPresses(scrollView);
  return <ScrollView keyboardShouldPersistTaps="handled" {...props} ref={scrollView} />;
}
