import { useRewardBannerDiscountValue } from '@/components/shared/RewardBannerButton';
import { useAppSelector } from '@/core/store/hooks';

/** A closed reward notice stays closed until the points are worth a different amount. */
export function useOfferedReward() {
  const discountValue = useRewardBannerDiscountValue();
  const closedAt = useAppSelector(state => state.rewardBanner.dismissedAtDiscountValue);
  return discountValue === closedAt ? undefined : discountValue;
}
