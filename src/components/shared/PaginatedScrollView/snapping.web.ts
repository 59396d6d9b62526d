import type { ViewStyle } from 'react-native';

/** The browser knows no snap settings of a list, but it snaps by styles, which phones lack. */
const browserStyle = (style: object): ViewStyle => style;

export const snapping = {
  list: browserStyle({ scrollSnapType: 'x mandatory' }),
  item: browserStyle({ scrollSnapAlign: 'center' }),
};
