import type { IdentityBookingsQueryVariables } from '@/data/bookings/documents/customerIdentity.generated';
import { getActiveLegs, hasLegs } from '@/data/bookings/rules';
import type { Booking } from '@/data/bookings/state';

import { makeBookings } from '../gateway/bookings';
import type { World } from '../world';

export type Page = Required<{
  [Name in keyof IdentityBookingsQueryVariables]: NonNullable<IdentityBookingsQueryVariables[Name]>;
}>;

/** An account holds the bookings that its customer made. */
const bookedBy = (lastName: string | null, world: World) =>
  [...world.part(makeBookings).values()].filter(({ customer }) => customer?.lastName === lastName);

const isPast = (details: Booking, now: Date) =>
  hasLegs(details) && !getActiveLegs({ details }, now);

const belongsTo: Record<Page['bookingSearchType'], (booking: Booking, now: Date) => boolean> = {
  ALL: () => true,
  PAST_BOOKINGS: isPast,
  UPCOMING_BOOKINGS: (booking, now) => !isPast(booking, now),
};

/** One page of the account's bookings: references, and the surname that opens each. */
export function listBookings(
  { bookingSearchType, page, size }: Page,
  customer: { lastName: string | null },
  world: World,
) {
  const now = world.now();
  const listed = bookedBy(customer.lastName, world).filter(booking =>
    belongsTo[bookingSearchType](booking, now),
  );
  return {
    pagination: {
      currentPage: page,
      totalItems: listed.length,
      totalPages: Math.ceil(listed.length / size),
    },
    items: listed
      .slice((page - 1) * size, page * size)
      .map(({ reference, customer: booker }) => ({ reference, lastName: booker?.lastName })),
  };
}
