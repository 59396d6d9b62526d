/*
 * Draws one balance as a card with a heading and a number. The content is built once and put in a
 * touchable if there is an action, or in a plain view if there isn't. The parent decides on the
 * layout and passes the colours and the position in.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { toCamelCase } from '@/components/shared/camelCase';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';

/**
 * Missing or null points show as 0, so an unknown balance looks the same as an empty one.
 */
export type PointCard = { heading: string; points?: number | null; onPress?: () => void };

type CardProps = PointCard & {
  /**
   * Enlarges the heading and hides the arrow, even if the card can be pressed.
   */
  isSingle: boolean;
  /** Whether there is room for the balance beside the heading. */
  isWide: boolean;
  /**
   * Replaces the separate default colours of the heading and the balance with a single one, and is
   * passed to the arrow too.
   */
  textColor?: string;
  /**
   * Applied after the card's own styles, so the parent's values win where both set the same
   * property.
   */
  style: StyleProp<ViewStyle>;
};

export function Card({ heading, points, onPress, isSingle, isWide, textColor, style }: CardProps) {
  // Prefix of the test IDs: 'Reward Points' gives rewardPoints_button. Cards with equal headings
  // therefore get equal IDs.
  const key = toCamelCase(heading);
  const surface = {
    testID: `${key}_button`,
    style: [styles.card, isWide ? styles.wide : styles.tall, style],
  };
  const content = (
    <>
      <CorvantaText
        testID={`${key}_heading`}
        variant={isSingle ? 'BodyXLBold' : 'BodyLBold'}
        colour={textColor ?? Colours.Shades.BlueShade20}
        style={styles.heading}
      >
        {heading}
      </CorvantaText>
      <View style={styles.points}>
        <CorvantaText
          testID={`${key}_points`}
          variant="BrandSemiHeadingM"
          colour={textColor ?? Colours.Core.CoreNavy}
          margin={0}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.balance}
        >
          {points ?? 0}
        </CorvantaText>
        {onPress && !isSingle && <Icon icon="chevronBrandedRight" color={textColor} />}
      </View>
    </>
  );

  // Without an action the card must not be a button, though its test ID still ends in _button.
  if (!onPress) return <View {...surface}>{content}</View>;
  return (
    <Touchable {...surface} pressedOpacity={0.9} onPress={onPress}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: spaceTokens.xs, borderRadius: 8 },
  // With the balances on one line, even where only one of the headings needs two.
  tall: { justifyContent: 'space-between', padding: spaceTokens.m },
  wide: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: spaceTokens.xs,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 20,
    paddingHorizontal: spaceTokens.m,
  },
  heading: { flexShrink: 1 },
  balance: { flexShrink: 1 },
  points: { flexDirection: 'row', alignItems: 'center', gap: spaceTokens.xxs },
});
