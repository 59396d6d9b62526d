import type { Booking, Leg } from '@/data/bookings/state';
import { getShownLegs } from '@/screens/bookings/rules/bookingCard';

/** Sorts after every calendar date. */
const WITHOUT_DATE = '9999-12-31';

const getDate = (leg: Leg) => leg.timing?.departureDate || WITHOUT_DATE;

/** Calendar dates only: of two trains on one day, the first in the booking's own order. */
export const getEarliestDepartureBookingDetails = (entry: {
  details: Booking | null;
}): Leg | null =>
  getShownLegs(entry.details).reduce<Leg | null>(
    (earliest, leg) => (earliest && getDate(earliest) <= getDate(leg) ? earliest : leg),
    null,
  );
