import { getDrawnLegs } from '@/components/shared/JourneyLegs';
import { isABSLeg } from '@/data/bookings/rules';
import type { Leg } from '@/data/bookings/state';

export type BreakdownEntry = Leg & {
  /** A local train that belongs to another train's ticket. It has no times of its own. */
  isAddon: boolean;
};

/** The trains of one direction, with the local train on the side of Brussels where it runs. */
export const getBreakdownEntries = (legs: readonly Leg[]): BreakdownEntry[] =>
  getDrawnLegs(legs).map(leg => ({ ...leg, isAddon: isABSLeg(leg) }));
