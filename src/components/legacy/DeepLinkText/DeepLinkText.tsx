/*
 * Draws a pressable, underlined text link. The accessibility label goes to the touchable as its
 * spoken name, while the test id goes to the text inside it.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import type { FontType } from '@/components/legacy/LegacyCorvantaText';
import { Touchable } from '@/components/shared/Touchable';

type DeepLinkTextProps = {
  onPress: () => void;
  accessibilityLabel: string;
  children: ReactNode;
  /**
   * Each part comes after the built-in style in its array, so a caller can replace single
   * properties, such as the white text colour, and keep the rest.
   */
  styles?: { container?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle> };
  fontWeight?: FontType;
  testID?: string;
};

export function DeepLinkText({
  onPress,
  accessibilityLabel,
  children,
  styles = {},
  fontWeight = 'medium',
  testID,
}: DeepLinkTextProps) {
  return (
    <Touchable
      aria-label={accessibilityLabel}
      onPress={onPress}
      style={[own.container, styles.container]}
    >
      <LegacyCorvantaText testID={testID} fontType={fontWeight} style={[own.text, styles.text]}>
        {children}
      </LegacyCorvantaText>
    </Touchable>
  );
}

const own = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  text: {
    color: '#FFFFFF',
    textDecorationLine: 'underline',
    textDecorationStyle: 'solid',
    textDecorationColor: '#FFFFFF',
  },
});
