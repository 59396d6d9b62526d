import type { ScrollViewProps, ViewStyle } from 'react-native';

import { ringInside } from '@/components/shared/focusRing';

/** Browsers ignore the list's snap props, but support CSS snapping. */
const browserStyle = (style: object): ViewStyle => style;

/** Makes the list focusable, so that the arrow keys turn the pages. */
export const snappingList: ScrollViewProps = {
  ...ringInside,
  tabIndex: 0,
  style: browserStyle({ scrollSnapType: 'x mandatory' }),
};

export const snappingItem = browserStyle({ scrollSnapAlign: 'center' });
