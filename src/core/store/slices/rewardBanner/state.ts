/** The discount as it was shown, a currency sign and an amount: another offer shows the banner again. */
export type RewardBannerState = { dismissedAtDiscountValue?: string };

export const initialRewardBanner: RewardBannerState = {};
