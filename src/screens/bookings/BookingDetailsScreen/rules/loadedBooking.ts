import type { Booking, StoredBooking } from '@/data/bookings/state';

/** A booking whose details have been loaded. */
export type LoadedBooking = StoredBooking & { details: Booking };

/** Without outbound legs there is no journey to show, as for a hotel stay alone. */
export const canBeShown = (booking: StoredBooking): booking is LoadedBooking =>
  Boolean(booking.details?.outbound?.length);
