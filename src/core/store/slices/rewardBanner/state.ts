/** The discount last shown, for example "£10". The banner shows again when the offer changes. */
export type RewardBannerState = { dismissedAtDiscountValue?: string };

export const initialRewardBanner: RewardBannerState = {};
