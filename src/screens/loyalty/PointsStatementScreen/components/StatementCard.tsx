/*
 * Draws one transaction of the statement: its date, booking, description and the points that it
 * brought. The card picks the two amounts from the item and leaves it to a small component to show
 * a number, the word for pending, or nothing. Sign and colour come from the same rules for both
 * amounts. The card is memoised, so it redraws only when the item or the market changes.
 */
import dayjs from 'dayjs';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n, withColon } from '@/localisation';
import {
  describePoints,
  getRewardPoints,
} from '@/screens/loyalty/PointsStatementScreen/statementItems';
import type { StatementItem } from '@/screens/loyalty/PointsStatementScreen/statementItems';

const { CloudGrey, EggshellGrey, SteelGrey } = Colours.Greyscale;

type StatementCardProps = {
  /**
   * Compared by reference, so a changed transaction has to arrive as a new object to be redrawn.
   * An empty booking reference leaves out its whole badge.
   */
  item: StatementItem;
  /** Redraws the card in another language. */
  market: string;
};

/** One transaction. Drawn once, although the list redraws its rows each time that it adds some. */
export const StatementCard = memo(({ item }: StatementCardProps) => (
  <View testID="pointStatementItem" style={styles.card}>
    <View style={styles.header}>
      <CorvantaText variant="BodyXLBold">
        {item.createdAt && dayjs(item.createdAt).format('DD MMM YYYY')}
      </CorvantaText>
      {Boolean(item.bookingReference) && (
        <CorvantaText variant="BodyS" style={styles.booking}>
          {withColon(i18n.t('common.label.booking'))}{' '}
          <CorvantaText variant="BodySBold">{item.bookingReference}</CorvantaText>
        </CorvantaText>
      )}
    </View>
    <CorvantaText>{item.description}</CorvantaText>
    <View style={styles.balances}>
      <Points
        label={i18n.t('moreHeaders.rewardPoints')}
        points={getRewardPoints(item)}
        isPending={item.isPending}
      />
      <Points
        label={i18n.t('moreHeaders.statusPoints')}
        points={item.statusPoints}
        isPending={item.isPending}
      />
    </View>
  </View>
));

/**
 * What one amount needs to decide between a number, the pending text and nothing at all.
 */
type PointsProps = {
  label: string;
  /**
   * Null and undefined both mean that no amount is known, which is different from 0.
   */
  points: number | null | undefined;
  /**
   * Null counts as not pending.
   */
  isPending: boolean | null;
};

/**
 * A known number wins over the pending state: 0 on a pending item is shown as '0'. Without a
 * number, a pending item shows the translated word, and any other item drops the label too.
 */
function Points({ label, points, isPending }: PointsProps) {
  // The type check lets TypeScript treat `points` as a number below, and isInteger also turns away
  // NaN and fractions.
  const isKnown = typeof points === 'number' && Number.isInteger(points);
  if (!isKnown && !isPending) return null;
  // For example, 150 becomes '+150' in the colour of a gain and -200 becomes '-200' in that of a
  // loss. The pending text gets no colour of its own.
  const { text, colour } = isKnown
    ? describePoints(points)
    : { text: i18n.t('pointsStatement.pending'), colour: undefined };
  return (
    <View style={styles.points}>
      <CorvantaText variant="BodyM" colour={SteelGrey}>
        {label}
      </CorvantaText>
      <CorvantaText variant={isKnown ? 'BodyXLBold' : 'BodyXL'} colour={colour}>
        {text}
      </CorvantaText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: spaceTokens.xs,
    marginTop: spaceTokens.m,
    marginHorizontal: spaceTokens.m,
    padding: spaceTokens.m,
    borderWidth: 1,
    borderColor: CloudGrey,
    borderRadius: 8,
    backgroundColor: EggshellGrey,
  },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spaceTokens.xs,
  },
  booking: {
    paddingVertical: spaceTokens.xxs,
    paddingHorizontal: spaceTokens.xs,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: Colours.Shades.TintBlue10,
  },
  balances: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 40 },
  points: { flexShrink: 1 },
});
