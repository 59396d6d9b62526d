/*
 * Checks that the five tiers have distinct badges and that a missing or empty code falls back to
 * the enum's first.
 */
import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';

import { getLoyaltyImages } from './getLoyaltyImages';

test('every tier has its own badge, and without a tier it is the first one’s', () => {
  const badges = Object.values(LoyaltyTierCode).map(tier => getLoyaltyImages(tier).icon);
  expect(new Set(badges).size).toBe(5);
  expect(getLoyaltyImages(undefined).icon).toBe(badges[0]);
  expect(getLoyaltyImages('').icon).toBe(badges[0]);
});
