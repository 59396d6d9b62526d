import type { ScrollViewProps, ViewStyle } from 'react-native';

/** Phones snap through the list's own props. */
export const snappingList: ScrollViewProps = {};
export const snappingItem: ViewStyle = {};
