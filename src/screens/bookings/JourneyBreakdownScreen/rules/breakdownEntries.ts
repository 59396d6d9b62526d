import { OUTBOUND } from '@/data/bookings/constants';
import type { JourneyDirection } from '@/data/bookings/constants';
import type { Leg } from '@/data/bookings/state';

export type BreakdownEntry = Leg & {
  /** A local train that belongs to another train's ticket. It has no times of its own. */
  isAddon: boolean;
};

/** The trains of one direction. Local trains come last on the way out and first on the way back. */
export const getBreakdownEntries = (
  legs: readonly Leg[],
  direction: JourneyDirection,
): BreakdownEntry[] =>
  legs.flatMap(leg => {
    const train = { ...leg, isAddon: false };
    if (!leg.addOnLeg) return [train];
    const localTrain = { ...leg.addOnLeg, addOnLeg: null, isAddon: true };
    return direction === OUTBOUND ? [train, localTrain] : [localTrain, train];
  });
