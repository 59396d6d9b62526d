import type { ReactElement } from 'react';

export type CarouselProps<Item> = {
  width: number;
  height: number;
  data: readonly Item[];
  renderItem: (entry: { item: Item }) => ReactElement;
  autoPlay?: boolean;
  /** In milliseconds, like the duration of a transition. */
  autoPlayInterval?: number;
  scrollAnimationDuration?: number;
  /**
   * `progress` is the fractional index of the visible item. A browser reports it at the start and at
   * the end of a slide, phones in each frame.
   */
  onProgressChange?: (offset: number, progress: number) => void;
  testID?: string;
};
