/*
 * Works out the travel dates, the horizon and the duration that are reported for a booking. Each
 * figure asks for the stay first: a booking with only a hotel takes its dates from that hotel, any
 * other from its trains. `now` matters only to the horizon of a stay, since trains count from the
 * confirmation.
 */
import type { Booking, Leg } from '@/data/bookings/state';

import { Direction } from './codes';
import { addDays, getDaysBetween } from './dates';
import { getLiveLegs, isHotelOnly } from './legs';

/** The stay that provides the dates of a booking without trains. */
const getStay = (booking: Booking) => (isHotelOnly(booking) ? booking.hotels?.[0] : undefined);

/**
 * `||` turns null and an empty date into undefined too.
 */
const getDepartureDate = (leg: Leg | undefined) => leg?.timing?.departureDate || undefined;

/**
 * If no train is live, the first one counts after all, so a fully cancelled booking keeps its
 * dates.
 */
const getLiveDeparture = (booking: Booking, direction: Direction) =>
  getDepartureDate(getLiveLegs(booking, direction)[0] ?? booking[direction][0]);

function getDateOutbound(booking: Booking): string | undefined {
  const stay = getStay(booking);
  return stay ? (stay.checkInDate ?? undefined) : getLiveDeparture(booking, Direction.OUTBOUND);
}

function getDateInbound(booking: Booking): string | undefined {
  const stay = getStay(booking);
  if (!stay) return getLiveDeparture(booking, Direction.INBOUND);
  // Check-in on 2 April and 3 nights give 5 April. Unknown nights count as 0.
  return stay.checkInDate ? addDays(stay.checkInDate, stay.numberOfNights ?? 0) : undefined;
}

/** How many days ahead the booking was made. */
function getTravelHorizon(booking: Booking, now = new Date()): number {
  const stay = getStay(booking);
  return stay
    ? getDaysBetween(now.toISOString(), stay.checkInDate)
    : getDaysBetween(booking.confirmedTimestamp, getDepartureDate(booking.outbound[0]));
}

function getTravelDuration(booking: Booking): number | null {
  const stay = getStay(booking);
  if (stay) return stay.numberOfNights;

  // There is no fallback to other trains here, unlike for the dates. Zero days, as on a day trip,
  // end up as null.
  const [outbound] = getLiveLegs(booking, Direction.OUTBOUND);
  const [inbound] = getLiveLegs(booking, Direction.INBOUND);
  return getDaysBetween(getDepartureDate(outbound), getDepartureDate(inbound)) || null;
}

export const getTimingInfo = (booking: Booking, now = new Date()) => ({
  sDateOutbound: getDateOutbound(booking),
  sDateInbound: getDateInbound(booking),
  sTravelHorizon: getTravelHorizon(booking, now),
  sTravelDuration: getTravelDuration(booking),
});
