import { isAbsOrigin } from '@/data/bookings/rules';
import type { Leg } from '@/data/bookings/state';

/**
 * The trains of one direction in travel order. A connecting local train is part of the first leg's
 * data. It comes before that leg if it leaves from any Belgian station, and after it otherwise.
 */
export function getDrawnLegs(legs: readonly Leg[] | null | undefined): Leg[] {
  const [first, ...others] = legs ?? [];
  if (!first) return [];
  if (!first.addOnLeg) return [first, ...others];

  const localTrain: Leg = { ...first.addOnLeg, addOnLeg: null };
  return isAbsOrigin(localTrain) ? [localTrain, first, ...others] : [first, localTrain, ...others];
}
