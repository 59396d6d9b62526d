import { ARRIVAL, INBOUND, ONBOARD, OUTBOUND, PRE_TRAVEL } from '@/data/bookings/constants';
import type { JourneyDirection, TravelStateCode } from '@/data/bookings/constants';
import {
  getActiveLegsExcludingCancelled,
  isAboutToDepart,
  isOnboard,
  isPastArrival,
  isPastArrivalState,
  isPreTravel,
  isRunning,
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

/**
 * The outbound journey counts until it has arrived and the return is near. Nobody travels on a
 * cancelled train.
 */
export function getTravelState(details: Booking | null | undefined, now = new Date()): TravelState {
  if (!details?.outbound.length) return NO_STATE;
  const outbound = getLegState(details.outbound.filter(isRunning), OUTBOUND, now);
  const wayBack = details.inbound.filter(isRunning);
  if (wayBack.length === 0) return outbound;

  const inbound = getLegState(wayBack, INBOUND, now);
  if (outbound.code === ARRIVAL && isAboutToDepart(wayBack, now)) return inbound;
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
  const next = getActiveLegsExcludingCancelled(booking, now);
  return next ? { code: PRE_TRAVEL, direction: next.direction } : state;
}

/** The trains of the direction in which the trip is now, without cancelled ones. */
export function getShownLegs(
  booking: { details: Booking | null } | null,
  { code, direction }: TravelState,
): Leg[] {
  if (code !== ARRIVAL) return getActiveLegsExcludingCancelled(booking)?.legs ?? [];
  return (direction && booking?.details?.[direction].filter(isRunning)) || [];
}
