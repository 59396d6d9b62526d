import type { ScrollViewProps } from 'react-native';

/** Room above the content that scrolls away: the page rests at an offset of minus its height. */
export const getInsetProps = (height: number): ScrollViewProps =>
  height > 0 ? { contentInset: { top: height }, contentOffset: { x: 0, y: -height } } : {};

export const getInsetOffset = (offset: number, _height: number): number => offset;
