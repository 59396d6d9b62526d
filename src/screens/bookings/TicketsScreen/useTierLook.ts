/*
 * Picks colours and a badge by the loyalty tier in the store. The tier code is looked up with
 * findTier, and without a match the fixed guest look is returned, which has neither a tier nor a
 * badge.
 */
import type { ComponentType } from 'react';

import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import type { LoyaltyColours } from '@/components/shared/loyaltyColours';
import { Colours } from '@/components/shared/tokens';
import { useAppSelector } from '@/core/store/hooks';
import { findTier } from '@/data/customer/tiers';
import type { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';
import { getLoyaltyImages } from '@/screens/loyalty/rules/getLoyaltyImages';

export type TierLook = Pick<LoyaltyColours, 'backgroundColor' | 'color' | 'barStyle'> & {
  tier?: LoyaltyTierCode;
  Badge?: ComponentType;
};

/**
 * One shared object, so guests get the same reference at each render, while members get a new one.
 */
const guestLook: TierLook = {
  backgroundColor: Colours.Greyscale.MistGrey,
  color: Colours.Core.CoreNavy,
  barStyle: 'dark-content',
};

/** Members see their tickets in the colours of their tier. */
export function useTierLook(): TierLook {
  const tierCode = useAppSelector(({ user }) => user.account?.profile?.loyalty?.tier?.tierCode);
  const tier = findTier(tierCode);
  if (!tier) return guestLook;
  return { ...getLoyaltyColours(tier), tier, Badge: getLoyaltyImages(tier).icon };
}
