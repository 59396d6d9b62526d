import type { ScrollViewProps } from 'react-native';

/** Browsers have no content insets, so this uses padding and converts the offset to match. */
export const getInsetProps = (height: number): ScrollViewProps => ({
  contentContainerStyle: { paddingTop: height },
});

export const getInsetOffset = (offset: number, height: number): number => offset - height;
