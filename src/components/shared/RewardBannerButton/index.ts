export { RewardBannerButton, type RewardBannerButtonProps } from './RewardBannerButton';
export { useRewardBannerDiscountValue } from './useRewardBannerDiscountValue';
