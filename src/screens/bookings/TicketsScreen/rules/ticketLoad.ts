import type { Booking, StoredBooking } from '@/data/bookings/state';

import { getTicketPages, isServed } from './ticketPages';
import type { Opened, TicketPage } from './ticketPages';

export type TicketLoad =
  | { state: 'loading' }
  /** No passenger has a ticket. */
  | { state: 'failed' }
  /** The booking is unknown, or nobody travels any more. */
  | { state: 'none' }
  | { state: 'ready'; details: Booking; pages: TicketPage[] };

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
  if (pages.length === 0) return { state: 'none' };
  if (!pages.some(isServed)) return without;
  return { state: 'ready', details, pages };
}
