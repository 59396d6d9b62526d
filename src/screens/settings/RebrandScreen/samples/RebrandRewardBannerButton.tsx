import { RewardBannerButton } from '@/components/shared/RewardBannerButton';

/** Empty unless a member with a reward is signed in. */
export const RebrandRewardBannerButton = () => (
  <>
    <RewardBannerButton />
    <RewardBannerButton onPress={() => {}} onDismiss={() => {}} />
  </>
);
