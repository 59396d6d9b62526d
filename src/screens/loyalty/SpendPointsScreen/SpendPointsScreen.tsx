/*
 * Shows one fixed line in the middle of the page and reports the screen view. The line and the
 * title are written out here rather than looked up through i18n, so they read the same in every
 * language.
 */
import { StyleSheet, View } from 'react-native';

import { SPENT_POINTS_SCREEN, useTrackScreenView } from '@/analytics';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { spaceTokens } from '@/components/shared/tokens';
import type { ScreenComponent } from '@/core/navigation/navigator';

/** A placeholder that only links open. */
export const SpendPointsScreen: ScreenComponent<'SpendPointsScreen'> = () => {
  useTrackScreenView(SPENT_POINTS_SCREEN);
  return (
    <View style={styles.page}>
      <CorvantaText textAlign="center">Spend Points content goes here</CorvantaText>
    </View>
  );
};

SpendPointsScreen.options = () => ({ topBar: { title: { text: 'Spend Points' } } });

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', marginHorizontal: spaceTokens.m },
});
