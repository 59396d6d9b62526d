/*
 * Shows the carousel in two states, moving by itself and moved only by hand. Both use the same
 * pictures, and a line below repeats the position that the carousel reports, so its progress can
 * be compared with what is visible.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { Colours, spaceTokens } from '@/components/shared/tokens';

import { Carousel } from './Carousel';

const pictures = [
  { name: 'Paris', backgroundColor: Colours.Shades.TintBlue20 },
  { name: 'Amsterdam', backgroundColor: Colours.Core.CoreCream },
  { name: 'London', backgroundColor: Colours.Shades.PlumTint90 },
];

/**
 * The carousel is as wide as the window. With `autoPlay` it waits two seconds between slides of
 * one second each.
 */
function Pictures({ autoPlay }: { autoPlay: boolean }) {
  const { width } = useWindowDimensions();
  // Counts from 0. Rounding picks the nearest picture, and the remainder covers the way back to
  // the first: a progress of 2.6 rounds to 3, which becomes 0 and reads "1 of 3".
  const [place, setPlace] = useState(0);
  return (
    <>
      <Carousel
        width={width}
        height={200}
        data={pictures}
        autoPlay={autoPlay}
        autoPlayInterval={2000}
        scrollAnimationDuration={1000}
        onProgressChange={(_, progress) => setPlace(Math.round(progress) % pictures.length)}
        renderItem={({ item: { name, backgroundColor } }) => (
          <View style={[styles.picture, { backgroundColor }]}>
            <CorvantaText variant="FunctionalHeadingM">{name}</CorvantaText>
          </View>
        )}
      />
      <CorvantaText textAlign="center">{`${place + 1} of ${pictures.length}`}</CorvantaText>
    </>
  );
}

const styles = StyleSheet.create({ picture: { flex: 1, padding: spaceTokens.m } });

export const specimens: Specimens = {
  'by itself': { isWide: true, Draw: () => <Pictures autoPlay /> },
  'by hand': { isWide: true, Draw: () => <Pictures autoPlay={false} /> },
};
