import type { ScrollViewProps } from 'react-native';

/** Adds space above the content that scrolls away. The page then starts at a negative offset. */
export const getInsetProps = (height: number): ScrollViewProps =>
  height > 0 ? { contentInset: { top: height }, contentOffset: { x: 0, y: -height } } : {};

export const getInsetOffset = (offset: number, _height: number): number => offset;
