import type { Booking, Leg } from '@/data/bookings/state';

import { changeLegs, changePlaces } from './places';

/** Nobody misses a train here: once it has left, the gate has scanned its tickets. */
export function passGates(booking: Booking, now: Date): Booking {
  const board = (leg: Leg): Leg => {
    const hasLeft = Date.parse(leg.timing?.isoDate ?? '') < now.getTime();
    if (!hasLeft || leg.cancelled) return leg;
    return changePlaces(leg, place => ({ ...place, isCheckedIn: !place.isCancelled }));
  };
  return changeLegs(booking, board);
}
