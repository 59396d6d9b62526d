/*
 * Draws a bullet and its text side by side. The caller's styles come after the built-in ones, so
 * they win wherever both set the same property.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';

type BulletPointProps = {
  text: string;
  /**
   * Any short string can replace the dot, such as "1." in a numbered list.
   */
  bulletValue?: string;
  bulletStyles?: StyleProp<TextStyle>;
  textStyles?: StyleProp<TextStyle>;
  containerStyles?: StyleProp<ViewStyle>;
};

export function BulletPoint({
  text,
  bulletValue = '•',
  bulletStyles,
  textStyles,
  containerStyles,
}: BulletPointProps) {
  return (
    <View style={[own.row, containerStyles]}>
      <LegacyCorvantaText testID="bulletPoint" style={[own.bullet, bulletStyles]}>
        {bulletValue}
      </LegacyCorvantaText>
      <LegacyCorvantaText testID="bulletPointValue" style={[own.text, textStyles]}>
        {text}
      </LegacyCorvantaText>
    </View>
  );
}

/**
 * `flexShrink` lets a long text wrap beside the bullet instead of running out of the row.
 */
const own = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 10, marginLeft: 5 },
  bullet: { alignSelf: 'flex-start' },
  text: { flexShrink: 1, marginLeft: 10 },
});
