import type { Booking, Leg } from '@/data/bookings/state';

import type { Direction } from './codes';

/** By the booking's own word: cancelled trains alone don't take back a purchase. */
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

/** The legs that were bought to be travelled. A cancelled booking has none left: there exchanges count. */
export const getLiveLegs = (booking: Booking, direction: Direction) =>
  isCancelledBooking(booking)
    ? getNonExchangedNonRefundedLegs(booking, direction)
    : getNotCancelledLegs(booking[direction]);
