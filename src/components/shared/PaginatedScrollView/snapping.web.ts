import type { ScrollViewProps, ViewStyle } from 'react-native';

import { ringInside } from '@/components/shared/focusRing';

/** The browser knows no snap settings of a list, but it snaps by styles, which phones lack. */
const browserStyle = (style: object): ViewStyle => style;

/** The arrow keys turn the pages, so the keyboard has to reach the list itself. */
export const snappingList: ScrollViewProps = {
  ...ringInside,
  tabIndex: 0,
  style: browserStyle({ scrollSnapType: 'x mandatory' }),
};

export const snappingItem = browserStyle({ scrollSnapAlign: 'center' });
