import { StyleSheet } from 'react-native';
import type { TextProps, TextStyle } from 'react-native';

import { Colours } from '@/components/shared/tokens';
import { evenLines } from '@/config/textLines';
import { FittingText, getFontScale, Text } from '@/platform/text';

import { getTextVariant, TEXT_VARIANTS } from './typography';
import type { TextVariant } from './typography';

export type CorvantaTextProps = TextProps & {
  variant?: TextVariant;
  colour?: string;
  textAlign?: TextStyle['textAlign'];
  /** The space below the text. Headings have one by default. */
  margin?: number;
  capitalize?: boolean;
};

const BODY_SIZE = 16;

/**
 * Headings are large already. They grow by as many points as the text below them, as in the phones'
 * own apps, and not by the same factor.
 */
function getLargestScale({ fontSize = BODY_SIZE }: TextStyle): number | undefined {
  const growth = BODY_SIZE * (getFontScale() - 1);
  return growth > 0 && fontSize > BODY_SIZE ? 1 + growth / fontSize : undefined;
}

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
  const look = getTextVariant(variant) ?? TEXT_VARIANTS.BodyL;
  const Line = text.adjustsFontSizeToFit ? FittingText : Text;
  return (
    <Line
      {...evenLines}
      maxFontSizeMultiplier={getLargestScale(look)}
      {...text}
      testID={testID ? `corvantaText-${testID}` : 'corvantaText'}
      style={[
        look,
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
