/*
 * Draws a pressable row with its content on the left and a chevron on the right. Plain text gets a
 * text element with the caller's text style, while other content is placed in the row unchanged.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { TextStyle, ViewStyle } from 'react-native';

import chevronIcon from '@/assets/icons/chevron.png';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { Touchable } from '@/components/shared/Touchable';
import { spokenAs } from '@/platform/roles';

type BookingItemProps = {
  accessibilityLabel: string;
  buttonOnPress: () => void;
  /**
   * A bare string is only possible with the content type `text`, because React Native does not
   * draw strings outside a text element.
   */
  children: ReactNode;
  /** Any other value is drawn as it is. */
  contentType?: string;
  /** The style of the text; `base` styles the row. */
  styles?: TextStyle & { base?: ViewStyle };
};

/**
 * Splits `styles` in two: `{ base: { marginBottom: 0 }, fontSize: 14 }` sends the margin to the
 * row and the font size to the text. The empty default lets this work without any styles.
 */
export function BookingItem({
  accessibilityLabel,
  buttonOnPress,
  children,
  contentType = 'text',
  styles: { base, ...textStyle } = {},
}: BookingItemProps) {
  return (
    <Touchable
      {...spokenAs.summary}
      aria-label={accessibilityLabel}
      onPress={buttonOnPress}
      style={[own.row, base]}
    >
      <View style={own.content}>
        {contentType === 'text' ? (
          <LegacyCorvantaText style={textStyle}>{children}</LegacyCorvantaText>
        ) : (
          children
        )}
      </View>
      <View style={own.chevron}>
        <Image source={chevronIcon} />
      </View>
    </Touchable>
  );
}

/**
 * Named `own` because `styles` is the caller's prop. The content grows forty times as fast as the
 * chevron, 20 to 0.5, so it takes nearly all the spare width.
 */
const own = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 8,
    paddingLeft: 15,
    paddingRight: 10,
  },
  content: { flex: 20, flexWrap: 'wrap', paddingLeft: 5, paddingVertical: 13 },
  chevron: { flex: 0.5, padding: 10, alignItems: 'flex-end' },
});
