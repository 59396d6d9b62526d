import { INBOUND, OUTBOUND } from '../constants';
import type { JourneyDirection } from '../constants';
import type { Booking, Leg } from '../state';
import { hasArrived, isPastArrival } from './legTimes';
import { isRunning } from './trains';

export type LegGroup = { direction: JourneyDirection; legs: Leg[] };

/** A stored booking or a row of a list. `details` is null until they are loaded. */
type Row = { details: Booking | null } | null | undefined;

const groupsOf = ({ details }: { details: Booking | null }): LegGroup[] => [
  { direction: OUTBOUND, legs: details?.outbound ?? [] },
  { direction: INBOUND, legs: details?.inbound ?? [] },
];

const isCancelledWhole = (legs: readonly Leg[]) => legs.every(leg => leg.cancelled);

/** The legs that haven't arrived yet. */
export const getRemainingLegs = (legs: readonly Leg[] | null | undefined, now = new Date()) =>
  legs?.filter(leg => !hasArrived(leg, now)) ?? [];

const remainingGroupsOf = (row: Row, now: Date) =>
  groupsOf(row ?? { details: null })
    .map(({ direction, legs }) => ({ direction, legs: getRemainingLegs(legs, now) }))
    .filter(({ legs }) => legs.length > 0);

/** The remaining legs of the current direction. Null once the whole booking has arrived. */
export const getActiveLegs = (row: Row, now = new Date()): LegGroup | null =>
  remainingGroupsOf(row, now)[0] ?? null;

/**
 * The next trains that the traveller can take: what remains of the first direction that still has a
 * train that runs, without its cancelled ones.
 */
export const getActiveLegsExcludingCancelled = (row: Row, now = new Date()): LegGroup | null =>
  remainingGroupsOf(row, now)
    .map(({ direction, legs }) => ({ direction, legs: legs.filter(isRunning) }))
    .find(({ legs }) => legs.length > 0) ?? null;

/**
 * All legs of both directions, including those that have arrived. A direction is left out if all of
 * it has arrived or is cancelled.
 */
export function getAllActiveLegs(
  details: Booking | null | undefined,
  now = new Date(),
): Leg[] | null {
  if (!details?.outbound?.length) return null;
  const active = groupsOf({ details })
    .map(({ legs }) => legs)
    .filter(legs => legs.length > 0 && !isPastArrival(legs, now) && !isCancelledWhole(legs));
  return active.length > 0 ? active.flat() : null;
}

/** The arrived legs of both directions, listed under the first leg's direction. */
export function getAllPastLegs(row: Row, now = new Date()): LegGroup | null {
  const past = groupsOf(row ?? { details: null })
    .map(({ direction, legs }) => ({
      direction,
      legs: legs.filter(leg => hasArrived(leg, now)),
    }))
    .filter(({ legs }) => legs.length > 0);
  return past[0] ? { direction: past[0].direction, legs: past.flatMap(({ legs }) => legs) } : null;
}

/** One group per direction that has legs, outbound first. */
export function getAllLegs(row: Row): LegGroup[] | null {
  if (!row?.details?.outbound?.length) return null;
  return groupsOf(row).filter(({ legs }) => legs.length > 0);
}

/** The return journey if there is one, whatever the time. */
export const getMostRecentLegs = (row: Row): LegGroup | null => getAllLegs(row)?.at(-1) ?? null;
