import type { ScrollViewProps } from 'react-native';

/** A browser knows no insets: it pads the content, and the offset is told as a phone would. */
export const getInsetProps = (height: number): ScrollViewProps => ({
  contentContainerStyle: { paddingTop: height },
});

export const getInsetOffset = (offset: number, height: number): number => offset - height;
