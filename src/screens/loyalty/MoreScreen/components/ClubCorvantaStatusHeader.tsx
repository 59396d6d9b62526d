/*
 * Draws a member's picture, point cards and tier badge, with a button for the digital card. The
 * tier code goes to several helpers, which return the colours, the pictures and the badge, so this
 * component holds no rules for single tiers. One feature flag works in two places: it is passed on
 * to the point cards, and it removes the button for the digital card.
 */
import { Image, View } from 'react-native';

import { AngledEdge } from '@/components/shared/AngledEdge';
import { Button, ButtonSize } from '@/components/shared/Button';
import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import { PointCards } from '@/components/shared/PointCards';
import { showLoyaltyDigitalCard } from '@/core/screens/modals';
import { LaunchDarklyFeatureFlagKeysEnum, useLaunchDarkly } from '@/core/services/featureFlags';
import { isHighestTier } from '@/data/customer/tiers';
import type { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';
import { i18n } from '@/localisation';
import { EDGE_HEIGHT } from '@/screens/loyalty/components/edgeHeight';
import { SparkCluster } from '@/screens/loyalty/components/SparkCluster';
import { usePointCards } from '@/screens/loyalty/hooks/usePointCards';
import { getLoyaltyImages } from '@/screens/loyalty/rules/getLoyaltyImages';
import { tierLevelContent } from '@/screens/loyalty/rules/tierLevelContent';

import { styles } from './ClubCorvantaStatusHeader.styles';

type ClubCorvantaStatusHeaderProps = {
  tierCode: LoyaltyTierCode | null | undefined;
  points: { reward: number; status: number };
};

/** The member's tier and points. */
export function ClubCorvantaStatusHeader({ tierCode, points }: ClubCorvantaStatusHeaderProps) {
  const { data: hasOnlyRewardPoints } = useLaunchDarkly(
    LaunchDarklyFeatureFlagKeysEnum.UseICLPLoyaltySystem,
  );
  // The points are spread into separate fields: { reward: 1200, status: 300 } arrives as reward
  // 1200 and status 300 beside the tier code and the flag.
  const pointCards = usePointCards({ tierCode, ...points, hasOnlyRewardPoints });
  const { accentColor, backgroundColor, buttonType } = getLoyaltyColours(tierCode);
  const { color, illustration } = tierLevelContent(tierCode);
  // Renamed with a capital, because JSX takes a lower-case tag for a built-in element and not for
  // a variable.
  const { icon: TierBadge } = getLoyaltyImages(tierCode);

  // One colour fills the background, the angled edge, the cards and the patch behind the button,
  // so they join without a seam. In the tier row the stars come first, so the badge and the button
  // are drawn over them; being positioned absolutely, the stars also take no share of the row's
  // spacing.
  return (
    <View style={{ backgroundColor: color }}>
      <View aria-hidden>
        <Image source={illustration} resizeMode="cover" style={styles.picture} />
        <View style={styles.edge}>
          <AngledEdge colour={color} height={EDGE_HEIGHT} />
        </View>
      </View>
      <PointCards offset bgColor={color} content={pointCards} />
      <View style={styles.tier}>
        {isHighestTier(tierCode) && (
          <View aria-hidden testID="tier5-spark" style={styles.spark}>
            <SparkCluster colour={accentColor} size={96} />
          </View>
        )}
        <TierBadge height={32} />
        {!hasOnlyRewardPoints && (
          <View style={[styles.button, { backgroundColor: color }]}>
            <Button
              testId="preTravel"
              size={ButtonSize.SMALL}
              variant={buttonType}
              leftIcon="clubCardFilled"
              leftIconSize={16}
              text={i18n.t('moreHeaders.digitalCard')}
              allowFontScaling={false}
              onPressHandler={() => void showLoyaltyDigitalCard(backgroundColor)}
            />
          </View>
        )}
      </View>
    </View>
  );
}
