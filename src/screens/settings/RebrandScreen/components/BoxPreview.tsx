/*
 * Draws a dashed box with a centred caption, for samples whose real content does not matter.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens } from '@/components/shared/tokens';

/** A placeholder for a list item. */
export const BoxPreview = ({ text }: { text: string }) => (
  <View style={styles.box}>
    <CorvantaText variant="BodySBold" textAlign="center">
      {text}
    </CorvantaText>
  </View>
);

/**
 * The width follows the parent and the height is fixed, so boxes in a list stay equal whatever
 * their text.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: 128,
    padding: spaceTokens.xs,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colours.Greyscale.SteelGrey,
  },
});
