import { isAOPCancelled, isBookingCancelled, legsOf } from '@/data/bookings/rules';
import type { Booking, StoredBooking } from '@/data/bookings/state';
import type { TranslationKey } from '@/localisation';

import { getTicketPages, isServed } from './ticketPages';
import type { Opened, TicketPage } from './ticketPages';

export type TicketLoad =
  | { state: 'loading' }
  /** No passenger has a ticket. */
  | { state: 'failed' }
  /** The booking is unknown, or nobody travels any more. */
  | { state: 'none'; reason?: TranslationKey }
  | { state: 'ready'; details: Booking; pages: TicketPage[] };

/** Why none of the passengers has a train any more. */
function explainMissingTrains(details: Booking): TranslationKey {
  if (legsOf(details).some(isAOPCancelled)) return 'widgets.disruptions.trainCancelled';
  return isBookingCancelled(details)
    ? 'common.label.bookingCancelled'
    : 'cancel.label.bookingChanged';
}

/** The stored tickets, which may be updated while new ones are loaded. */
export function readTickets(
  booking: StoredBooking | undefined,
  opened: Opened,
  isFetching: boolean,
): TicketLoad {
  if (!booking) return { state: 'none' };
  const without = { state: isFetching ? 'loading' : 'failed' } as const;
  const { details } = booking;
  if (!details || (!details.tickets && isFetching)) return without;
  const pages = getTicketPages(booking, opened);
  if (pages.length === 0) return { state: 'none', reason: explainMissingTrains(details) };
  if (!pages.some(isServed)) return without;
  return { state: 'ready', details, pages };
}
