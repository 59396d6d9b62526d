/*
 * Shows two tab views over the same routes: a dark one that starts on the first tab and a light
 * one that starts on the second.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { TabView } from '@/components/shared/TabView';
import type { TabRoute } from '@/components/shared/TabView';

import { FullWidth } from '../components/FullWidth';

/**
 * The elements are created once and used by both tab views, which works because React elements are
 * immutable.
 */
const routes: TabRoute[] = [
  { key: '1', title: '1', component: <CorvantaText>Test 1</CorvantaText> },
  { key: '2', title: '2', component: <CorvantaText>Test 2</CorvantaText> },
];

export const RebrandTabView = () => (
  <FullWidth>
    <View style={styles.block}>
      <TabView
        routes={routes}
        variant="dark"
        initialIndex={0}
        tabBarContainerStyle={styles.roundedTop}
      />
      <TabView routes={routes} variant="light" initialIndex={1} />
    </View>
  </FullWidth>
);

/**
 * The height belongs to the block around both views, so they share it.
 */
const styles = StyleSheet.create({
  block: { height: 400 },
  roundedTop: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
});
