/*
 * Shows the horizontal list with four simple cards. `Cards` passes its props on to the list, so
 * each entry names just the setting it is about: the first card, the gap or the space for the
 * neighbours.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { Colours, spaceTokens } from '@/components/shared/tokens';

import { HorizontalItemList } from './HorizontalItemList';
import type { HorizontalItemListProps } from './HorizontalItemList';

/**
 * The height is fixed, but not the width, which comes from the list.
 */
const styles = StyleSheet.create({
  card: { height: 96, padding: spaceTokens.m, backgroundColor: Colours.Shades.TintBlue20 },
});

const Cards = (list: Omit<HorizontalItemListProps, 'children'>) => (
  <HorizontalItemList testID="scrolling-cards" {...list}>
    {['First', 'Second', 'Third', 'Fourth'].map(name => (
      <View key={name} style={styles.card}>
        <CorvantaText>{name}</CorvantaText>
      </View>
    ))}
  </HorizontalItemList>
);

/**
 * `initialIndex` counts from 0, so 2 starts at the card named Third.
 */
export const specimens: Specimens = {
  'from the start': { isWide: true, Draw: () => <Cards /> },
  'from the third': { isWide: true, Draw: () => <Cards initialIndex={2} /> },
  'without gaps': { isWide: true, Draw: () => <Cards gap={0} initialIndex={1} /> },
  'without neighbours': { isWide: true, Draw: () => <Cards showPreviousSize={0} /> },
};
