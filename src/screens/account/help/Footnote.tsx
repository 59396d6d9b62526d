/*
 * Sets a single string in small grey type, padded at the sides and more deeply below, so that a
 * menu can take it as its footer.
 */
import { StyleSheet } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens } from '@/components/shared/tokens';

/** The small print below a menu. */
export const Footnote = ({ children }: { children: string }) => (
  <CorvantaText variant="BodyMCollapsed" colour={Colours.Greyscale.SteelGrey} style={styles.text}>
    {children}
  </CorvantaText>
);

const styles = StyleSheet.create({
  text: { paddingHorizontal: spaceTokens.m, paddingBottom: spaceTokens.xl },
});
