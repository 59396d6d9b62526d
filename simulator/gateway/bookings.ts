import type { Booking } from '@/data/bookings/state';

import { sampleBookings } from '../samples/bookings';
import { sampleCustomers } from '../samples/customers';
import { manyBookings } from '../samples/manyBookings';

const { tier1, twoHundredBookings, ...otherCustomers } = sampleCustomers;

/** The operator's own records by reference. What changes here is so in the next answer. */
export const makeBookings = (): Map<string, Booking> =>
  new Map(
    [
      ...Object.values(sampleBookings).map(make => make()),
      ...manyBookings('PST', 14, -9, tier1),
      ...manyBookings('MNY', 200, 2, twoHundredBookings),
      ...Object.values(otherCustomers).flatMap((customer, index) =>
        manyBookings(`TR${index}`, 3, 6, customer),
      ),
    ].map(booking => [booking.reference, booking]),
  );

const isSameName = (name: string | null | undefined, other: string) =>
  name?.localeCompare(other.trim(), 'en', { sensitivity: 'base' }) === 0;

/** A booking opens with the surname of whoever made it or travels on it. */
export function openBooking(
  bookings: Map<string, Booking>,
  reference: string,
  lastName: string,
): Booking | undefined {
  const booking = bookings.get(reference.toUpperCase());
  const names = [booking?.customer, ...(booking?.passengers ?? [])].map(person => person?.lastName);
  return names.some(name => isSameName(name, lastName)) ? booking : undefined;
}
