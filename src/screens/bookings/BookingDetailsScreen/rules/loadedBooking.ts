import type { Booking, StoredBooking } from '@/data/bookings/state';

/** A booking whose details have come. */
export type LoadedBooking = StoredBooking & { details: Booking };

/** Without a way out there is no journey to show, as with a stay alone. */
export const canBeShown = (booking: StoredBooking): booking is LoadedBooking =>
  Boolean(booking.details?.outbound?.length);
