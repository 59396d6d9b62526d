/*
 * Supplies sample states of StatusPanel, which takes its data as props and so needs no store here.
 * Each goes through draw, which lays the given tier fields over a default first tier.
 */
import type { Specimen, Specimens } from '@/components/shared/StatesPage/specimens';
import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';

import type { StatusPoints } from './gauges';
import { StatusPanel } from './StatusPanel';

const { TIER1, TIER2, TIER4, TIER5 } = LoyaltyTierCode;

const draw = (statusPoints: number, tier: Partial<StatusPoints['tier']>): Specimen => ({
  isWide: true,
  Draw: () => (
    <StatusPanel
      statusPoints={statusPoints}
      tier={{
        name: 'Ambrelle',
        tierCode: TIER1,
        pointsToRemainInTier: null,
        pointsResetDate: '2027-03-14',
        ...tier,
      }}
    />
  ),
});

const dorance = { name: 'Dorance', tierCode: TIER2, pointsToRemainInTier: 300 };

/**
 * Only the second tier has points to keep, so only it gets two gauges: 200 of 300 leaves the first
 * one incomplete, 1000 completes it.
 */
export const specimens: Specimens = {
  'first tier': draw(120, {}),
  'first tier, complete': draw(500, {}),
  'second tier, may be lost': draw(200, dorance),
  'second tier, kept': draw(1000, dorance),
  'fifth tier': draw(6200, { name: 'Altura', tierCode: TIER5 }),
  'fourth tier, no date': draw(3200, {
    name: 'Sorane',
    tierCode: TIER4,
    pointsResetDate: null,
  }),
};
