/*
 * Draws a static page, with a heading and a line on the menu's purpose centred in the full height;
 * it has no state, props or actions, so a change here touches only the text and the styles below.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { spaceTokens } from '@/components/shared/tokens';
import type { ScreenComponent } from '@/core/navigation/navigator';

export const DevMenuScreen: ScreenComponent<'DevMenuScreen'> = () => (
  <View style={styles.page}>
    <CorvantaText variant="FunctionalHeadingM">Dev Menu</CorvantaText>
    <CorvantaText variant="BodyM" style={styles.purpose}>
      This menu only appears in non-release builds and is used to make development and testing of
      new features simpler
    </CorvantaText>
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaceTokens.m,
    padding: spaceTokens.m,
  },
  purpose: { textAlign: 'center' },
});
