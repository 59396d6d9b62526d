import { isAbsOrigin } from '@/data/bookings/rules';
import type { Leg } from '@/data/bookings/state';

/**
 * The trains of one direction in the order of travel. The connecting local train comes as a part of
 * the first leg: one that leaves from any Belgian station runs before it, any other after it.
 */
export function getDrawnLegs(legs: readonly Leg[] | null | undefined): Leg[] {
  const [first, ...others] = legs ?? [];
  if (!first) return [];
  if (!first.addOnLeg) return [first, ...others];

  const localTrain: Leg = { ...first.addOnLeg, addOnLeg: null };
  return isAbsOrigin(localTrain) ? [localTrain, first, ...others] : [first, localTrain, ...others];
}
