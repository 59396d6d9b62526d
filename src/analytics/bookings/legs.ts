import type { Booking, Leg } from '@/data/bookings/state';

import type { Direction } from './codes';

/** According to the booking itself. Cancelled trains alone don't cancel a purchase. */
export const isCancelledBooking = (booking: Booking) => Boolean(booking.cancelledTimestamp);

export const hasNoLegs = ({ outbound, inbound }: Booking) =>
  outbound.length === 0 && inbound.length === 0;

export const isHotelOnly = (booking: Booking) =>
  hasNoLegs(booking) &&
  (booking.ancillaryProduct?.products?.some(({ type }) => type === 'HO') ?? false);

export const getNotCancelledLegs = (legs: Leg[]) => legs.filter(leg => !leg.cancelled);

const getNonExchangedNonRefundedLegs = (booking: Booking, direction: Direction) =>
  booking[direction].filter(
    ({ products }) => products?.some(({ exchanged }) => !exchanged) ?? true,
  );

/**
 * The legs that were bought to be travelled. In a cancelled booking all legs are cancelled, so there
 * only exchanged ones are left out.
 */
export const getLiveLegs = (booking: Booking, direction: Direction) =>
  isCancelledBooking(booking)
    ? getNonExchangedNonRefundedLegs(booking, direction)
    : getNotCancelledLegs(booking[direction]);
