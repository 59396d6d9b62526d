import { useEffect, useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { FirstPicture } from './FirstPicture';
import { PictureLoop } from './PictureLoop';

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

/**
 * Rotates through pictures by itself. The others are only loaded after the first, because the
 * carousel is on the first screen of the app.
 */
export function Carousel<Item>({ testID, ...pictures }: CarouselProps<Item>) {
  const { width, height } = pictures;
  const isAwake = useLater(MOVEMENT_DELAY_MS);

  return (
    <View testID={testID} style={[styles.frame, { width, height }]}>
      {isAwake ? <PictureLoop {...pictures} /> : <FirstPicture {...pictures} />}
    </View>
  );
}

const MOVEMENT_DELAY_MS = 1000;

function useLater(delay: number) {
  const [isLater, setIsLater] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLater(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  return isLater;
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
