import type { Booking } from '@/data/bookings/state';

import { sampleBookings } from '../samples/bookings';

/** The operator's own records by reference. What changes here is so in the next answer. */
export const makeBookings = (): Map<string, Booking> =>
  new Map(
    Object.values(sampleBookings)
      .map(make => make())
      .map(booking => [booking.reference, booking]),
  );

/** A booking opens with the surname of anyone who travels on it. */
export function openBooking(
  bookings: Map<string, Booking>,
  reference: string,
  lastName: string,
): Booking | undefined {
  const booking = bookings.get(reference.toUpperCase());
  const isSurname = (name: string | null | undefined) =>
    name?.localeCompare(lastName.trim(), 'en', { sensitivity: 'base' }) === 0;
  const knowsTraveller =
    isSurname(booking?.customer?.lastName) ||
    booking?.passengers?.some(passenger => isSurname(passenger.lastName));
  return knowsTraveller ? booking : undefined;
}
