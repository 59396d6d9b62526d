/*
 * Puts a caption and a radio button at opposite ends of a row, on a ground that suits the button's
 * variant. Everything but the text is passed on to the button.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { RadioButton } from '@/components/shared/RadioButton';
import type { RadioButtonProps } from '@/components/shared/RadioButton';
import { Colours, spaceTokens } from '@/components/shared/tokens';

/**
 * The text serves twice, as the visible caption and as the button's label for screen readers.
 */
type RadioButtonWithTextProps = RadioButtonProps & { text: string };

/** Shows one state of the button. Pressing it has no effect. */
export function RadioButtonWithText({ text, ...radioButton }: RadioButtonWithTextProps) {
  // Any variant other than `light`, a missing one included, gets the navy ground and white text.
  const isForLightGround = radioButton.variant === 'light';
  return (
    <View style={[styles.row, !isForLightGround && styles.dark]}>
      <CorvantaText colour={isForLightGround ? undefined : Colours.Greyscale.White}>
        {text}
      </CorvantaText>
      <RadioButton aria-label={text} {...radioButton} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spaceTokens.xs,
  },
  dark: { backgroundColor: Colours.Core.CoreNavy },
});
