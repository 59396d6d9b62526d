import type { Loyalty, LoyaltyTier } from '@/data/customer/state';
import { getByTier } from '@/data/customer/tiers';
import type { ByTier } from '@/data/customer/tiers';
import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';

import type { GaugeProps } from './Gauge';

type NextTier = { name: string; code: LoyaltyTierCode };

type Threshold = {
  /** Missing for the highest tier that can be earned with points. */
  next?: NextTier;
  /** The points needed for the next tier, or to stay in the highest. */
  max: number;
};

const { TIER1, TIER2, TIER3, TIER4, TIER5 } = LoyaltyTierCode;

const thresholds: ByTier<Threshold | undefined> = {
  [TIER1]: { next: { name: 'Dorance', code: TIER2 }, max: 500 },
  [TIER2]: { next: { name: 'Velline', code: TIER3 }, max: 2900 },
  [TIER3]: { next: { name: 'Sorane', code: TIER4 }, max: 5000 },
  [TIER4]: { max: 5000 },
  // This tier can't be earned with points.
  [TIER5]: undefined,
};

export type StatusPoints = {
  statusPoints: Loyalty['statusPoints'];
  tier: Pick<LoyaltyTier, 'name' | 'tierCode' | 'pointsToRemainInTier' | 'pointsResetDate'>;
};

/**
 * One gauge for reaching the next tier. If the current tier can be lost, another one for keeping it
 * comes first. The highest tier has none.
 */
export function getGauges({ statusPoints, tier }: StatusPoints): Omit<GaugeProps, 'date'>[] {
  const code = tier.tierCode ?? TIER1;
  const name = tier.name ?? '';
  const threshold = getByTier(thresholds, code);
  if (!threshold) return [];

  const { next, max } = threshold;
  const value = statusPoints ?? 0;
  const toRemain = tier.pointsToRemainInTier;

  if (!next || !toRemain || code === TIER1) {
    return [{ min: 0, max, value, tier: { name, code, nextTier: next?.name } }];
  }
  return [
    { min: 0, max: toRemain, value, tier: { name, code } },
    { min: toRemain, max, value, tier: next, nextTier: true },
  ];
}
