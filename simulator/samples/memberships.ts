/*
 * Builds a loyalty membership from a tier, the last digits of its number and optional points and
 * start date. The fixed facts of each tier come from a table, and the distance to the next tier is
 * worked out from the status points.
 */
import type { Loyalty, LoyaltyTier } from '@/data/customer/state';
import type { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';

type TierFacts = Pick<
  LoyaltyTier,
  'name' | 'pointsToRemainInTier' | 'tripsToRemainInTier' | 'tripsToNextTier'
> & { nextTierAt: number | null };

/**
 * Filled while the module loads, before the line that declares tier. That works because function
 * declarations are hoisted; a const arrow function would throw here.
 */
const tiers: Record<LoyaltyTierCode, TierFacts> = {
  Tier1: tier('Ambrelle', [null, 500], [null, 4]),
  Tier2: tier('Dorance', [120, 2900], [2, 7]),
  Tier3: tier('Velline', [250, 5000], [3, 12]),
  Tier4: tier('Sorane', [400, null], [5, 20]),
  Tier5: tier('Altura', [700, null], [8, null]),
};

type RemainAndNext = [toRemain: number | null, next: number | null];

function tier(name: string, points: RemainAndNext, trips: RemainAndNext): TierFacts {
  return {
    name,
    pointsToRemainInTier: points[0],
    nextTierAt: points[1],
    tripsToRemainInTier: trips[0],
    tripsToNextTier: trips[1],
  };
}

type Details = { rewardPoints?: number; statusPoints?: number; startedAt?: Date };

function inAYear(start: Date): string {
  // Works on a copy, so the caller's date stays unchanged. A start on 29 February rolls over to 1
  // March.
  const end = new Date(start);
  end.setFullYear(end.getFullYear() + 1);
  return end.toISOString().slice(0, 10);
}

export function aMembership(
  tierCode: LoyaltyTierCode,
  digits: string,
  { rewardPoints = 0, statusPoints = 0, startedAt }: Details = {},
): Loyalty & { membershipNumber: string } {
  // Takes nextTierAt out, so the returned tier holds the remaining distance instead: Tier1 with
  // 120 points gets 500 - 120 = 380, and a tier without a next one keeps null.
  const { nextTierAt, ...facts } = tiers[tierCode];
  const start = startedAt?.toISOString() ?? '2021-03-14T09:12:00Z';
  const renewal = startedAt ? inAYear(startedAt) : `${new Date().getFullYear() + 1}-03-14`;
  return {
    membershipNumber: `308381100${digits}`,
    registrationDateTime: start,
    membershipStartDateTime: start,
    membershipEndDateTime: `${renewal}T00:00:00Z`,
    points: rewardPoints,
    status: 'ACTIVE',
    rewardPoints,
    statusPoints,
    numberOfTrips: startedAt ? 0 : 3,
    optedOutOfRewards: false,
    tier: {
      ...facts,
      pointsToNextTier: nextTierAt && nextTierAt - statusPoints,
      pointsResetDate: renewal,
      code: tierCode,
      tierCode,
    },
  };
}
