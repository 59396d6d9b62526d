import { ARRIVAL_STATE_DURATION } from '../constants';
import type { AddOnLeg, Leg } from '../state';
import { isCVTrain } from './trains';

const MINUTE_MS = 60_000;
/** For so long the home tab shows an arrival. */
export const ARRIVAL_STATE_MS = ARRIVAL_STATE_DURATION * 60 * MINUTE_MS;

type Legs = readonly Leg[] | null | undefined;

/** Services write offsets as "+0100", but not every engine can parse them without a colon. */
export const withOffsetColon = (isoDate: string) => isoDate.replace(/([+-]\d\d)(\d\d)$/, '$1:$2');

/** Cached, since the rules check every stored booking on each change. */
const departures = new WeakMap<object, number>();

/** NaN if the leg has no departure, so that every comparison is false. */
function departureOf({ timing }: AddOnLeg): number {
  if (!timing) return Number.NaN;
  const known = departures.get(timing);
  if (known !== undefined) return known;
  const departure = Date.parse(withOffsetColon(timing.isoDate ?? ''));
  departures.set(timing, departure);
  return departure;
}

/** NaN if the leg has no times. */
export const arrivalOf = (leg: AddOnLeg) =>
  departureOf(leg) + (leg.timing?.duration ?? 0) * MINUTE_MS;

/** A fully cancelled journey counts as departed, but not as arrived before its time. */
export function isPastDeparture(legs: Legs, now = new Date()): boolean {
  if (!legs?.length) return false;
  const timed = legs.filter(leg => leg.timing);
  return timed.every(leg => leg.cancelled) || timed.every(leg => departureOf(leg) < now.getTime());
}

/** A leg without times counts as arrived, since there is nothing to wait for. */
export const hasArrived = (leg: Leg, now = new Date()): boolean =>
  !leg.timing || arrivalOf(leg) < now.getTime();

export function isPastArrival(legs: Legs, now = new Date()): boolean {
  if (!legs?.length) return false;
  return legs.every(leg => hasArrived(leg, now));
}

export function isPastArrivalState(legs: Legs, now = new Date()): boolean {
  if (!legs?.length) return false;
  return legs.every(leg => !leg.timing || arrivalOf(leg) + ARRIVAL_STATE_MS < now.getTime());
}

export function isPreTravel(legs: Legs, now = new Date()): boolean {
  if (!legs?.length) return false;
  return legs.every(leg => departureOf(leg) > now.getTime());
}

/** Also true if the trip has already departed or arrived. */
export const isAboutToDepart = (legs: Legs, now = new Date()): boolean =>
  legs?.some(leg => departureOf(leg) - ARRIVAL_STATE_MS < now.getTime()) ?? false;

export const isOnboard = (legs: Legs, now = new Date()): boolean =>
  legs?.some(leg => isUnderWay(leg, now) && (!isCVTrain(leg) || isCheckedIn(leg))) ?? false;

const isUnderWay = (leg: Leg, now: Date) =>
  departureOf(leg) < now.getTime() && now.getTime() < arrivalOf(leg);

/** The first passenger may have stayed at home. */
const isCheckedIn = (leg: Leg) =>
  leg.products?.find(({ isCancelled }) => !isCancelled)?.isCheckedIn === true;
