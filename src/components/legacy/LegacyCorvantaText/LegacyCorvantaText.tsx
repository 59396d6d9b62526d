import type { ComponentProps } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { FONT_SIZE_DEFAULT, TEXT_COLOUR_PRIMARY } from '@/components/legacy/theme';
import { evenLines } from '@/config/textLines';

import { families } from './fonts';
import type { FontType } from './fonts';

export type LegacyCorvantaTextProps = ComponentProps<typeof Animated.Text> & {
  fontType?: FontType;
  center?: boolean;
};

/** Accepts animated styles, so that a title can fade as the page scrolls. */
export function LegacyCorvantaText({
  fontType = 'regular',
  center = false,
  style,
  ...text
}: LegacyCorvantaTextProps) {
  return (
    <Animated.Text
      accessibilityRole="text"
      {...evenLines}
      {...text}
      // The older screens have fixed heights, which larger text wouldn't fit.
      allowFontScaling={false}
      style={[styles.text, { fontFamily: families[fontType] }, center && styles.centred, style]}
    />
  );
}

const styles = StyleSheet.create({
  text: { fontSize: FONT_SIZE_DEFAULT, color: TEXT_COLOUR_PRIMARY },
  centred: { textAlign: 'center' },
});
