import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';

import { getLoyaltyImages } from './getLoyaltyImages';

test('every tier has a badge of its own, and without a tier the first one’s shows', () => {
  const badges = Object.values(LoyaltyTierCode).map(tier => getLoyaltyImages(tier).icon);
  expect(new Set(badges).size).toBe(5);
  expect(getLoyaltyImages(undefined).icon).toBe(badges[0]);
  expect(getLoyaltyImages('').icon).toBe(badges[0]);
});
