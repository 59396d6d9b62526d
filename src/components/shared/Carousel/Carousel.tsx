import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FirstPicture } from './FirstPicture';
import { PictureLoop } from './PictureLoop';
import type { CarouselProps } from './types';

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
