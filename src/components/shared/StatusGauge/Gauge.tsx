/*
 * Draws one status gauge: an arc, a caption laid over it, the two end values and a sentence below.
 * The value is first compared with both ends, and the result decides the fill, the tick, the
 * caption and the sentence together, so that they can't disagree. PointsToEarn appears only while
 * the gauge is incomplete and a date is known.
 */
import { View } from 'react-native';

import { BoldI18nText } from '@/components/shared/BoldI18nText/BoldI18nText';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import { Colours } from '@/components/shared/tokens';
import { uppercaseI18n } from '@/localisation';

import { Arc } from './Arc';
import { styles } from './StatusGauge.styles';

export type GaugeProps = {
  /** Shown at the left end. The arc stays empty up to this value. */
  min: number;
  /**
   * The arc is measured from zero, even where min is higher: 1000 points on a gauge from 300 to
   * 2900 fill 1000 / 2900, or 34 percent.
   */
  max: number;
  /** The member's status points. */
  value: number;
  /**
   * The tier whose colours and name are used. On a gauge that follows another one this is already
   * the next tier, not the member's own.
   */
  tier: {
    name: string;
    code: string;
    /** The next tier's name, if the gauge leads to another tier. */
    nextTier?: string;
  };
  /** The last day to earn points, formatted for display. */
  date?: string;
  /** Whether the gauge leads to a tier that the member hasn't reached yet. */
  nextTier?: boolean;
};

const { SteelGrey } = Colours.Greyscale;
const { SuccessGreen } = Colours.Messaging;

export function Gauge({ min, max, value, tier, date, nextTier = false }: GaugeProps) {
  // A value at or below min counts as zero: 200 points leave a gauge from 300 to 2900 empty. This
  // also holds if min is above max, so 3000 points on a gauge from 4000 to 2900 don't complete it.
  const shown = value > min ? value : 0;
  // With nothing to earn the gauge is full. This also avoids a division by zero.
  const isComplete = shown >= max;
  // There are two ways to lead upwards: a single gauge names the next tier inside the current one,
  // while a following gauge has the next tier as its tier and sets the flag.
  const isUpwards = nextTier || tier.nextTier !== undefined;
  // Dark content means that the background is pale, so the text colour then serves as the outline
  // of the arc.
  const { backgroundColor, barStyle, color } = getLoyaltyColours(tier.code);

  return (
    <View testID="statusGauge_gauge">
      <View style={[styles.gauge, nextTier && styles.followingGauge]}>
        <Arc
          fraction={isComplete ? 1 : shown / max}
          colour={backgroundColor}
          outline={barStyle === 'dark-content' ? color : undefined}
        />
        <View
          style={[
            styles.caption,
            isComplete && styles.completeCaption,
            nextTier && styles.followingCaption,
          ]}
        >
          {isComplete && <Icon icon="tickInCircleFilled" color={SuccessGreen} />}
          <CorvantaText variant="BodySBold" colour={isComplete ? SuccessGreen : SteelGrey}>
            {uppercaseI18n(
              isComplete
                ? 'statusPoints.gaugeCopy.success'
                : isUpwards
                  ? 'statusPoints.gaugeCopy.moveUp'
                  : 'statusPoints.gaugeCopy.stayIn',
            )}
          </CorvantaText>
          <CorvantaText
            variant="BrandSemiHeadingS"
            colour={Colours.Core.CoreNavy}
            textAlign="center"
            margin={0}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={styles.tier}
          >
            {tier.nextTier ?? tier.name}
          </CorvantaText>
        </View>
        <View style={styles.ends}>
          {[min, max].map(end => (
            <CorvantaText
              key={end}
              textAlign="center"
              numberOfLines={1}
              adjustsFontSizeToFit
              style={styles.end}
            >
              {end}
            </CorvantaText>
          ))}
        </View>
      </View>
      {isComplete ? (
        <BoldI18nText
          id="statusPoints.gaugeCopy.enoughPoints"
          stringVars={{ tier: tier.name }}
          textAlign="center"
        />
      ) : (
        date && <PointsToEarn points={Math.max(0, max - value)} date={date} />
      )}
    </View>
  );
}

/**
 * The points are counted from the real value, not from the one that the arc shows: with 200 points
 * and a max of 2900 the arc may be empty, but 2700 are missing. The caller keeps the number from
 * going below zero.
 */
const PointsToEarn = ({ points, date }: { points: number; date: string }) => (
  <CorvantaText textAlign="center">
    <BoldI18nText id="statusPoints.gaugeCopy.earnPoints" stringVars={{ points }} />
    <CorvantaText testID="dateToCompleteTier">{` ${date}`}</CorvantaText>
  </CorvantaText>
);
