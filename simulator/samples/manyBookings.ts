import type { Booking, BookingPassenger } from '@/data/bookings/state';

import { aBooking } from './aBooking';
import { aLeg } from './aLeg';
import { untilClock } from './durations';
import type { StationName } from './stations';

const DESTINATIONS: StationName[] = ['paris', 'brussels', 'amsterdam', 'lille', 'cologne'];

/**
 * A traveller's day trips, a given number of days apart. With a negative number they are in the
 * past. References consist of the prefix and a number.
 */
export const manyBookings = (
  prefix: string,
  count: number,
  daysApart: number,
  { firstName, lastName }: Pick<BookingPassenger, 'firstName' | 'lastName'>,
): Booking[] =>
  Array.from({ length: count }, (_, index) => {
    const to = DESTINATIONS[index % DESTINATIONS.length] ?? 'paris';
    const day = (index + 1) * daysApart;
    return aBooking({
      reference: `${prefix}${String(index + 1).padStart(3, '0')}`,
      passengers: [{ firstName, lastName }],
      outbound: [aLeg({ to, departsIn: untilClock(day, '08:31') })],
      inbound: [aLeg({ from: to, to: 'london', departsIn: untilClock(day, '18:13') })],
    });
  });
