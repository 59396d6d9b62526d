/*
 * Lays out an icon and a description in a row. Both test ids are made from one prefix: `phone`
 * gives `phone-icon` and `phone-description`.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

import { fill } from '@/components/legacy/fill';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { TEXT_COLOUR_PRIMARY } from '@/components/legacy/theme';

type LegacyTextWithIconProps = {
  iconImg: ImageSourcePropType;
  description: string;
  /** The prefix of the test ids. */
  testIDKey: string;
};

export function LegacyTextWithIcon({ iconImg, description, testIDKey }: LegacyTextWithIconProps) {
  return (
    <View style={own.row}>
      <Image testID={`${testIDKey}-icon`} source={iconImg} resizeMode="contain" style={own.icon} />
      <LegacyCorvantaText testID={`${testIDKey}-description`} style={own.description}>
        {description}
      </LegacyCorvantaText>
    </View>
  );
}

/**
 * `flex: 1` limits the description to the width left beside the icon, so a long one wraps instead
 * of running out of the row.
 */
const own = StyleSheet.create({
  row: { ...fill, flexDirection: 'row', marginVertical: 12 },
  icon: { width: 32, marginRight: 15 },
  description: { fontSize: 16, color: TEXT_COLOUR_PRIMARY, flex: 1, flexWrap: 'wrap' },
});
