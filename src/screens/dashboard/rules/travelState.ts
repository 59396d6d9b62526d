import { ARRIVAL, INBOUND, ONBOARD, OUTBOUND, PRE_TRAVEL } from '@/data/bookings/constants';
import type { JourneyDirection, TravelStateCode } from '@/data/bookings/constants';
import {
  getActiveLegs,
  isAboutToDepart,
  isOnboard,
  isPastArrival,
  isPastArrivalState,
  isPastDeparture,
  isPreTravel,
} from '@/data/bookings/rules';
import type { Booking, Leg } from '@/data/bookings/state';

/** The state of the traveller's trip, and its current direction. Both are empty without a trip. */
export type TravelState = { code: TravelStateCode | ''; direction: JourneyDirection | '' };

const NO_STATE: TravelState = { code: '', direction: '' };

function getLegCode(legs: Leg[], now: Date): TravelState['code'] {
  if (isPastArrival(legs, now) && !isPastArrivalState(legs, now)) return ARRIVAL;
  if (isOnboard(legs, now)) return ONBOARD;
  return isPreTravel(legs, now) ? PRE_TRAVEL : '';
}

const getLegState = (legs: Leg[], direction: JourneyDirection, now: Date): TravelState => ({
  code: getLegCode(legs, now),
  direction,
});

/** The outbound journey counts until it has arrived and the return is near. */
export function getTravelState(details: Booking | null | undefined, now = new Date()): TravelState {
  if (!details?.outbound.length) return NO_STATE;
  const outbound = getLegState(details.outbound, OUTBOUND, now);
  if (!details.inbound.length) return outbound;

  const inbound = getLegState(details.inbound, INBOUND, now);
  const isWayBackNear =
    isAboutToDepart(details.inbound, now) || isPastDeparture(details.inbound, now);
  if (outbound.code === ARRIVAL && isWayBackNear) return inbound;
  return outbound.code ? outbound : inbound;
}

/**
 * What the home tab shows. Between two trains, or on one whose ticket wasn't scanned, a trip has no
 * state, but its card with the tickets must stay.
 */
export function getShownTravelState(
  booking: { details: Booking | null } | null,
  now = new Date(),
): TravelState {
  const state = getTravelState(booking?.details, now);
  if (state.code) return state;
  const activeLegs = getActiveLegs(booking, now);
  return activeLegs ? { code: PRE_TRAVEL, direction: activeLegs.direction } : state;
}
