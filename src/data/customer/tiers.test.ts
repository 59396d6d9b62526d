/*
 * Checks getByTier with known, unknown and missing codes.
 */
import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';

import { getByTier } from './tiers';

// Looked up directly in the table, 'toString' would return the inherited method instead of falling
// back to Tier1.
test.each([
  ['Tier4', 'Tier4'],
  ['Tier9', 'Tier1'],
  ['toString', 'Tier1'],
  ['', 'Tier1'],
  [null, 'Tier1'],
  [undefined, 'Tier1'],
])('the code %p returns the value of %s', (code, tier) => {
  const { TIER1, TIER2, TIER3, TIER4, TIER5 } = LoyaltyTierCode;
  const names = { Tier1: TIER1, Tier2: TIER2, Tier3: TIER3, Tier4: TIER4, Tier5: TIER5 };
  expect(getByTier(names, code)).toBe(tier);
});
