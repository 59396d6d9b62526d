/*
 * Lays out named drawings as a grid of captioned tiles. The caller supplies the names and a
 * function that draws one of them, and the shared type `Name` ensures that the function accepts
 * them all.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens } from '@/components/shared/tokens';

/** Shows all drawings of a table with their names, three per row. */
export const Tiles = <Name extends string>({
  names,
  draw,
}: {
  /**
   * Must not contain duplicates, since the names are also the React keys.
   */
  names: Name[];
  draw: (name: Name) => ReactNode;
}) => (
  <View style={styles.tiles}>
    {names.map(name => (
      <View key={name} style={styles.tile}>
        {draw(name)}
        <View style={styles.tag}>
          <CorvantaText variant="BodyS" textAlign="center">
            {name}
          </CorvantaText>
        </View>
      </View>
    ))}
  </View>
);

/**
 * Three tiles take up 99.99% of the row, so a fourth wraps. The space between columns comes from
 * the tiles' padding, because a column gap would push the third tile to the next row.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spaceTokens.m },
  tile: { alignItems: 'center', gap: spaceTokens.xs, width: '33.33%', padding: spaceTokens.xxs },
  tag: {
    width: '100%',
    padding: spaceTokens.xxs,
    borderRadius: 4,
    backgroundColor: Colours.Greyscale.MistGrey,
  },
});
