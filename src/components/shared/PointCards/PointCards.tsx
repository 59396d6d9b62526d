/*
 * Lays out the balances as cards, side by side at normal text size and below each other when the
 * text is large. It decides the width, colours and lift for each card and leaves the drawing to
 * Card. Without content it renders nothing at all.
 */
import { StyleSheet, View } from 'react-native';

import { toCamelCase } from '@/components/shared/camelCase';
import { useIsTextLarge } from '@/components/shared/Pair';
import { Colours, spaceTokens } from '@/components/shared/tokens';

import { Card } from './Card';
import type { PointCard } from './Card';

export type PointCardsProps = {
  /** A single balance gets a wide card. Several are shown next to each other. */
  content: readonly PointCard[];
  /** Moves several cards up, so that they overlap the element above. */
  offset?: boolean;
  /**
   * Colours the strip behind the cards; cardColor is for the cards themselves.
   */
  bgColor?: string;
  cardColor?: string;
  textColor?: string;
};

export function PointCards({
  content,
  offset = false,
  bgColor,
  cardColor = Colours.Greyscale.White,
  textColor,
}: PointCardsProps) {
  // Has to stay above the early return, since hooks must run on every render, including those
  // without content.
  const isTextLarge = useIsTextLarge();
  if (content.length === 0) return null;
  // A single card is wide and isn't raised. With two cards and offset, both are raised when side
  // by side, but only the first when stacked, because the second follows it up.
  const isSingle = content.length === 1;
  return (
    <View style={[styles.strip, isTextLarge && styles.stacked, { backgroundColor: bgColor }]}>
      {content.map((card, index) => (
        <Card
          key={`${toCamelCase(card.heading)}_${index}`}
          {...card}
          isSingle={isSingle}
          isWide={isSingle || isTextLarge}
          textColor={textColor}
          style={[
            { backgroundColor: cardColor },
            !isTextLarge && styles.beside,
            offset && !isSingle && (!isTextLarge || index === 0) && styles.raised,
          ]}
        />
      ))}
    </View>
  );
}

/**
 * The strip's negative margin offsets the horizontal margin that each card has, so the outer cards
 * don't end up further in than the padding.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: -spaceTokens.xs,
    paddingHorizontal: spaceTokens.m,
  },
  beside: { flex: 1 },
  stacked: { flexDirection: 'column', gap: spaceTokens.m },
  raised: { marginTop: -80 },
});
