import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

import { Colours } from '@/components/shared/tokens';
import { evenLines } from '@/config/textLines';

import { getTextVariant, TEXT_VARIANTS, type TextVariant } from './typography';

export type CorvantaTextProps = TextProps & {
  variant?: TextVariant;
  colour?: string;
  textAlign?: TextStyle['textAlign'];
  /** The space below the text. Headings have one by default. */
  margin?: number;
  capitalize?: boolean;
};

export function CorvantaText({
  variant = 'BodyL',
  colour,
  textAlign,
  margin,
  capitalize = false,
  testID,
  style,
  ...text
}: CorvantaTextProps) {
  return (
    <Text
      {...evenLines}
      {...text}
      testID={testID ? `corvantaText-${testID}` : 'corvantaText'}
      style={[
        getTextVariant(variant) ?? TEXT_VARIANTS.BodyL,
        styles.text,
        colour !== undefined && { color: colour },
        textAlign !== undefined && { textAlign },
        capitalize && styles.capitalized,
        margin !== undefined && { marginBottom: margin },
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  text: { color: Colours.Greyscale.Charcoal, textAlign: 'left', textTransform: 'none' },
  capitalized: { textTransform: 'capitalize' },
});
