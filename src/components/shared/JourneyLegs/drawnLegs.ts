import { isAbsOrigin } from '@/data/bookings/rules';
import type { Leg } from '@/data/bookings/state';

/**
 * The trains of one direction in travel order. A connecting local train is part of another train's
 * data. It comes before that train if it leaves from any Belgian station, and after it otherwise.
 */
export const getDrawnLegs = (legs: readonly Leg[] | null | undefined): Leg[] =>
  (legs ?? []).flatMap(leg => {
    if (!leg.addOnLeg) return [leg];
    const localTrain: Leg = { ...leg.addOnLeg, addOnLeg: null };
    return isAbsOrigin(localTrain) ? [localTrain, leg] : [leg, localTrain];
  });
