import type { LegGroup } from '@/data/bookings/rules';

/** The number of seats that fits on one line. */
const MOST_SEATS_SHOWN = 3;

/** The passengers' coach and seats on the next train. Null if nobody has a seat. */
export function getCoachAndSeatInfo({ legs: [leg] }: LegGroup) {
  const products = leg?.products?.filter(({ isCancelled }) => !isCancelled) ?? [];
  if (products.length === 0) return null;

  const seats = products.flatMap(({ seat }) => seat?.seatNumber || []);
  const coaches = new Set(
    products.flatMap(({ seat }) => (seat?.seatNumber && seat.carriage) || []),
  );
  // Next to the first coach, a seat in another one would send its passenger to the wrong place.
  const areAllShown = seats.length <= MOST_SEATS_SHOWN && coaches.size <= 1;
  return {
    coach: products[0]?.seat?.carriage ?? '',
    seats,
    seatsText: areAllShown ? seats.join(',') : (seats[0] ?? ''),
    seatsMore: areAllShown ? null : seats.length - 1,
  };
}
