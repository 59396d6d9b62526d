/*
 * Supplies sample tab views in both variants, with one to three tabs. Each title becomes a route
 * through toRoute, and draw puts the routes into a TabView of limited height.
 */
import { StyleSheet, View } from 'react-native';

import { HyperLinkText } from '@/components/shared/HyperLinkText';
import type { Specimen, Specimens } from '@/components/shared/StatesPage/specimens';
import { spaceTokens } from '@/components/shared/tokens';

import { TabView } from './TabView';
import type { TabRoute, TabViewProps } from './TabView';

/**
 * The pages fill the space they are given, so the place around them needs a height of its own.
 */
const styles = StyleSheet.create({
  place: { height: 152 },
  text: { padding: spaceTokens.m },
});

/**
 * The title is also the key, so the titles within one specimen must differ.
 */
const toRoute = (title: string): TabRoute => ({
  key: title,
  title,
  component: (
    <HyperLinkText style={styles.text} string={`${title}: [show them all](corvanta://all)`} />
  ),
});

/**
 * The look is spread last, so its initialIndex replaces the 0.
 */
const draw = (titles: string[], look?: Partial<TabViewProps>): Specimen => ({
  isWide: true,
  Draw: () => (
    <View style={styles.place}>
      <TabView routes={titles.map(toRoute)} initialIndex={0} {...look} />
    </View>
  ),
});

export const specimens: Specimens = {
  dark: draw(['Upcoming', 'Past']),
  light: draw(['Starters', 'Mains', 'Drinks'], { variant: 'light', initialIndex: 1 }),
  'one tab': draw(['One way']),
  'with margins, by swiping': draw(['Outbound', 'Return'], {
    swipeEnabled: true,
    tabBarStyle: { marginHorizontal: spaceTokens.m },
  }),
  'long German titles': draw(['Bevorstehende Buchungen', 'Vergangene Buchungen']),
};
