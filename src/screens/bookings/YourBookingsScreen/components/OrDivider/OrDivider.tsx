/*
 * Draws a translated word between two thin rules that fill the rest of the row.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

/** A line with the word "or" in the middle. */
export const OrDivider = () => (
  <View style={styles.divider}>
    <View style={styles.line} />
    <CorvantaText variant="BodyXL">{i18n.t('loginScreen.label.or').toLowerCase()}</CorvantaText>
    <View style={styles.line} />
  </View>
);

/**
 * Both lines have `flex: 1` and share what the word leaves. Without `stretch`, a parent that
 * centres its children would shrink them to nothing.
 */
const styles = StyleSheet.create({
  divider: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: spaceTokens.m,
  },
  line: { flex: 1, height: 1, backgroundColor: Colours.Greyscale.CloudGrey },
});
