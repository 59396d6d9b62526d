import type { Booking } from '@/data/bookings/state';
import type { Customer } from '@/data/customer/state';

import { sampleBookings } from '../samples/bookings';
import { sampleCustomers } from '../samples/customers';
import { manyBookings } from '../samples/manyBookings';
import { singleTrips } from '../samples/singleTrips';

/** The operator's record of a booking. All services use this one. */
export type BookingRecord = {
  booking: Booking;
  /** The id of the customer whose account contains it. Guests' bookings have none. */
  owner: string | null;
};

const { tier1, twoHundredBookings, oneTrip, oneReturn, ...otherCustomers } = sampleCustomers;

const bookedBy = ({ customerId }: Customer, bookings: Booking[]): BookingRecord[] =>
  bookings.map(booking => ({ booking, owner: customerId }));

const { infantWithOneName, wheelchairAndCompanion, ...ownBookings } = sampleBookings;

/** All bookings by reference. Changes are visible in the next response. */
export const makeBookings = (): Map<string, BookingRecord> =>
  new Map(
    [
      ...bookedBy(
        tier1,
        Object.values(ownBookings).map(make => make()),
      ),
      ...bookedBy(tier1, manyBookings('PST', 14, -9, tier1)),
      ...bookedBy(twoHundredBookings, manyBookings('MNY', 200, 2, twoHundredBookings)),
      ...Object.values(otherCustomers).flatMap((customer, index) =>
        bookedBy(customer, manyBookings(`TR${index}`, 3, 6, customer)),
      ),
      { booking: infantWithOneName(), owner: null },
      ...bookedBy(oneTrip, [singleTrips.withChange()]),
      ...bookedBy(oneReturn, [singleTrips.return()]),
      { booking: wheelchairAndCompanion(), owner: null },
    ].map(record => [record.booking.reference, record]),
  );

const isSameName = (name: string | null | undefined, other: string) =>
  name?.localeCompare(other.trim(), 'en', { sensitivity: 'base' }) === 0;

/** A booking can be opened with the surname of the customer or of any passenger. */
export function openBooking(
  bookings: Map<string, BookingRecord>,
  reference: string,
  lastName: string,
): Booking | undefined {
  const booking = bookings.get(reference.toUpperCase())?.booking;
  const names = [booking?.customer, ...(booking?.passengers ?? [])].map(person => person?.lastName);
  return names.some(name => isSameName(name, lastName)) ? booking : undefined;
}
