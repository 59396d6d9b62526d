/*
 * Derives the journey fields of a booking's report: its stations, whether it has a way back, and
 * whether it has connections. The origin comes from the first leg that isn't cancelled, or from
 * the first leg if all are.
 */
import type { Booking } from '@/data/bookings/state';

import { Direction } from './codes';
import { getNotCancelledLegs, isHotelOnly, isCancelledBooking } from './legs';

const getLastLeg = (direction: Direction, booking: Booking) => booking[direction].at(-1);

function getDirectOrConnection({ outbound, inbound }: Booking): string {
  if (outbound.length === 0) return '';
  // Counts the directions with more than one leg, as an index into the words: two legs out and one
  // back give 1, "mixed".
  const changes = [outbound, inbound].filter(legs => legs.length > 1).length;
  return ['direct', 'mixed', 'connection'][changes] ?? '';
}

function getJourneyType(booking: Booking): string | undefined {
  if (isHotelOnly(booking)) return undefined;
  // A cancelled booking is judged by all its inbound legs, so a cancelled return trip is still
  // reported as a return.
  const wayBack = isCancelledBooking(booking)
    ? booking.inbound
    : getNotCancelledLegs(booking.inbound);
  return wayBack.length > 0 ? 'Return' : 'One way';
}

export function getJourneyInfo(booking: Booking) {
  const { outbound } = booking;
  const origin = (getNotCancelledLegs(outbound)[0] ?? outbound[0])?.origin;
  const destination = getLastLeg(Direction.OUTBOUND, booking)?.destination;

  return {
    sFromCode: origin?.uic || undefined,
    sFromName: origin?.name || undefined,
    sToCode: destination?.uic || undefined,
    sToName: destination?.name || undefined,
    sJourneyType: getJourneyType(booking),
    directOrConnection: getDirectOrConnection(booking),
  };
}
