/*
 * Shows four horizontal lists under each other: one with the component's defaults, one that starts
 * further on with wider neighbours, one without a gap, and one that holds club cards instead of
 * plain boxes.
 */
import { StyleSheet } from 'react-native';

import { HorizontalItemList } from '@/components/shared/HorizontalItemList';
import { spaceTokens } from '@/components/shared/tokens';
import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';
import { ClubCard } from '@/screens/loyalty/components/ClubCard';

import { BoxPreview } from '../components/BoxPreview';
import { FullWidth } from '../components/FullWidth';

/**
 * Repeats one box four times. The index can serve as key because these rows never change in length
 * or order.
 */
const four = (text: string) =>
  Array.from({ length: 4 }, (_, index) => <BoxPreview key={index} text={text} />);

/**
 * Indexes count from zero, so initialIndex 2 is the third box, the one that carries that text. The
 * first card's divider points right and the last one's left, each towards its neighbour.
 */
export const RebrandHorizontalItemList = () => (
  <FullWidth>
    <HorizontalItemList>{four('Default Settings (gap=16,showPreviousSize=32)')}</HorizontalItemList>
    <HorizontalItemList initialIndex={2} showPreviousSize={64}>
      <BoxPreview text="Bigger prev/next" />
      <BoxPreview text="Bigger prev/next" />
      <BoxPreview text="initialIndex={2}" />
      <BoxPreview text="Bigger prev/next" />
    </HorizontalItemList>
    <HorizontalItemList gap={0}>{four('No Gap')}</HorizontalItemList>
    <HorizontalItemList contentContainerStyle={styles.cards}>
      <ClubCard tierCode={LoyaltyTierCode.TIER1} dividerAlignment="right" />
      <ClubCard tierCode={LoyaltyTierCode.TIER2} dividerAlignment="center" />
      <ClubCard tierCode={LoyaltyTierCode.TIER3} dividerAlignment="center" />
      <ClubCard tierCode={LoyaltyTierCode.TIER4} dividerAlignment="left" />
    </HorizontalItemList>
  </FullWidth>
);

const styles = StyleSheet.create({
  // Equally high, so that the lines through the cards meet.
  cards: { alignItems: 'stretch', paddingHorizontal: spaceTokens.xxl },
});
