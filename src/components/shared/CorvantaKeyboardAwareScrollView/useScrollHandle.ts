/*
 * Gives the caller a handle with nothing but `scrollToPosition`, and returns the ref that the
 * component must attach to its own scroll view.
 */
import { useImperativeHandle, useRef } from 'react';
import type { Ref } from 'react';
import type { ScrollView } from 'react-native';

import type { ScrollHandle } from './types';

export function useScrollHandle<View extends Pick<ScrollView, 'scrollTo'>>(
  ref: Ref<ScrollHandle> | undefined,
) {
  const scrollView = useRef<View>(null);
  // The scroll view is looked up at the call, so a call without a mounted view does nothing.
  useImperativeHandle(ref, () => ({
    scrollToPosition: (x, y, animated) => scrollView.current?.scrollTo({ x, y, animated }),
  }));
  return scrollView;
}
