/*
 * Draws an icon with a title and a description stacked to its right, each findable by a test id
 * built from one prefix, such as 'points-icon'.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

import { fill } from '@/components/legacy/fill';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { TEXT_COLOUR_DARKER, TEXT_COLOUR_PRIMARY } from '@/components/legacy/theme';

type TextIconInfoProps = {
  iconImg: ImageSourcePropType;
  title: string;
  description: string;
  /** The prefix of the test ids. */
  testIDKey: string;
};

export function TextIconInfo({ iconImg, title, description, testIDKey }: TextIconInfoProps) {
  return (
    <View style={own.row}>
      <Image testID={`${testIDKey}-icon`} source={iconImg} resizeMode="contain" style={own.icon} />
      <View style={own.words}>
        <LegacyCorvantaText testID={`${testIDKey}-title`} fontType="medium" style={own.title}>
          {title}
        </LegacyCorvantaText>
        <LegacyCorvantaText testID={`${testIDKey}-description`} style={own.description}>
          {description}
        </LegacyCorvantaText>
      </View>
    </View>
  );
}

/**
 * The row uses `fill` so that in a browser several rows on a page keep the heights of their own
 * content. Inside the row `flex: 1` is fine for `words`, because there it shares out width: the
 * text gets what the icon's 32 and its margin of 20 leave.
 */
const own = StyleSheet.create({
  row: { ...fill, flexDirection: 'row', marginVertical: 12 },
  icon: { width: 32, marginRight: 20 },
  words: { flex: 1 },
  title: { fontSize: 20, marginBottom: 8, flexWrap: 'wrap', color: TEXT_COLOUR_DARKER },
  description: { lineHeight: 20, flexWrap: 'wrap', color: TEXT_COLOUR_PRIMARY },
});
