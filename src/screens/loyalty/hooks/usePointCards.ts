import type { PointCard } from '@/components/shared/PointCards';
import { ClubLevelsScreen, RewardPointsScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { isHighestTier } from '@/data/customer/tiers';
import type { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';
import { i18n } from '@/localisation';

type Balances = {
  tierCode: LoyaltyTierCode | null | undefined;
  reward: PointCard['points'];
  status: PointCard['points'];
  hasOnlyRewardPoints: boolean;
};

/** The member's balances, each of which opens its page. */
export function usePointCards({
  tierCode,
  reward,
  status,
  hasOnlyRewardPoints,
}: Balances): PointCard[] {
  const { push } = useNavigation();
  const rewardCard = {
    heading: i18n.t('moreHeaders.rewardPoints'),
    points: reward,
    onPress: () => void push({ name: RewardPointsScreen }),
  };
  if (hasOnlyRewardPoints) return [rewardCard];
  const statusCard = {
    heading: i18n.t('moreHeaders.statusPoints'),
    points: status,
    onPress: () => {
      // The highest tier can't be earned with points, so it has no place among the levels.
      if (!isHighestTier(tierCode)) void push({ name: ClubLevelsScreen });
    },
  };
  return [rewardCard, statusCard];
}
