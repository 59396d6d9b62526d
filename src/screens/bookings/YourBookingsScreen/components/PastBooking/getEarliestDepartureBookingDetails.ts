import type { Booking, Leg } from '@/data/bookings/state';
import { getShownLegs } from '@/screens/bookings/rules/bookingCard';

/** Later than any calendar date when sorted. */
const WITHOUT_DATE = '9999-12-31';

const getDate = (leg: Leg) => leg.timing?.departureDate || WITHOUT_DATE;

/**
 * Compares dates without times. If two trains leave on the same day, the first in the booking
 * counts.
 */
export const getEarliestDepartureBookingDetails = (entry: {
  details: Booking | null;
}): Leg | null =>
  getShownLegs(entry.details).reduce<Leg | null>(
    (earliest, leg) => (earliest && getDate(earliest) <= getDate(leg) ? earliest : leg),
    null,
  );
