import type { ViewStyle } from 'react-native';

/** Phones snap by the list's own settings. */
export const snapping: { list: ViewStyle; item: ViewStyle } = { list: {}, item: {} };
