import type { ScrollViewProps, ViewStyle } from 'react-native';

/** Phones snap by the list's own settings. */
export const snappingList: ScrollViewProps = {};
export const snappingItem: ViewStyle = {};
