import type { ReactElement } from 'react';

export type CarouselProps<Item> = {
  width: number;
  height: number;
  data: readonly Item[];
  renderItem: (entry: { item: Item }) => ReactElement;
  autoPlay?: boolean;
  /** In milliseconds, as is the duration of one move. */
  autoPlayInterval?: number;
  scrollAnimationDuration?: number;
  /** `progress` is the fractional index of the item in view. */
  onProgressChange?: (offset: number, progress: number) => void;
  testID?: string;
};

export function Carousel<Item>(_props: CarouselProps<Item>) {
  return null;
}
