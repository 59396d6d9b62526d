import type { IdentityBookingsQueryVariables } from '@/data/bookings/documents/customerIdentity.generated';
import { getActiveLegs, hasLegs, legsOf } from '@/data/bookings/rules';
import type { Booking } from '@/data/bookings/state';
import type { Customer } from '@/data/customer/state';

import { makeBookings } from '../bookings';
import type { World } from '../world';
import { takePage } from './takePage';

export type Page = Required<{
  [Name in keyof IdentityBookingsQueryVariables]: NonNullable<IdentityBookingsQueryVariables[Name]>;
}>;

export const isPast = (details: Booking, now: Date) =>
  hasLegs(details) && !getActiveLegs({ details }, now);

/** The start of the journey, or of the stay if only a hotel was booked. */
const getStart = (booking: Booking): number =>
  Date.parse(legsOf(booking)[0]?.timing?.isoDate ?? booking.hotels?.[0]?.checkInDate ?? '');

const byStart = (one: Booking, other: Booking) => getStart(one) - getStart(other);

/** Sorts upcoming bookings from the next one on, past bookings from the latest. */
const searches: Record<
  Page['bookingSearchType'],
  { has: (booking: Booking, now: Date) => boolean; order: (one: Booking, other: Booking) => number }
> = {
  ALL: { has: () => true, order: byStart },
  PAST_BOOKINGS: { has: isPast, order: (one, other) => byStart(other, one) },
  UPCOMING_BOOKINGS: { has: (booking, now) => !isPast(booking, now), order: byStart },
};

/** A page of the account's bookings: the references, and the surname that opens each. */
export function listBookings(
  { bookingSearchType, ...page }: Page,
  { customerId }: Customer,
  world: World,
) {
  const now = world.now();
  const { has, order } = searches[bookingSearchType];
  const listed = [...world.part(makeBookings).values()]
    .filter(({ booking, owner }) => owner !== null && owner === customerId && has(booking, now))
    .map(({ booking }) => booking)
    .sort(order)
    .map(({ reference, customer }) => ({ reference, lastName: customer?.lastName }));
  return takePage(listed, page);
}
