/*
 * Reads the tickets of one booking from the store and refreshes them over the network. The hook
 * selects the booking by its PNR and turns it into one of three states on each render. The fetch
 * starts once after mounting and doesn't hand its result back: it dispatches the tickets to the
 * store, and the selector then brings them to the screen.
 */
import { useEffect, useEffectEvent } from 'react';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { logError } from '@/core/services/logError';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useGetTicketsMutation } from '@/data/bookings/hooks';
import { getBookingByPNR } from '@/data/bookings/selectors';
import { addPastTicketsToBooking, addTicketsToBooking } from '@/data/bookings/slice';
import { SearchType } from '@/data/bookings/state';
import type { Booking, StoredBooking } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import { getTicketPages, isReturnTicketNext } from './rules/ticketPages';
import type { Opened, TicketPage } from './rules/ticketPages';

export type Tickets =
  | { state: 'loading' }
  /** The booking is unknown, or nobody travels any more. */
  | { state: 'none' }
  | { state: 'ready'; details: Booking; pages: TicketPage[]; opensOnReturn: boolean };

function readTickets(booking: StoredBooking | undefined, opened: Opened): Tickets {
  if (!booking) return { state: 'none' };
  const { details } = booking;
  if (!details?.tickets) return { state: 'loading' };
  const pages = getTicketPages(booking, opened);
  // Tickets can be stored while no page comes out of them, and that counts as having none.
  if (pages.length === 0) return { state: 'none' };
  return { state: 'ready', details, pages, opensOnReturn: isReturnTicketNext(booking, opened) };
}

/** The stored tickets, also without a network. Each opening of the screen fetches them anew. */
export function useTickets(opened: Opened): Tickets {
  const { pnr, searchType } = opened;
  const { setFeedback } = useFeedbackState();
  const booking = useAppSelector(state => getBookingByPNR(state, pnr));
  const dispatch = useAppDispatch();
  const [getTickets] = useGetTicketsMutation();

  const fetchTickets = useEffectEvent(async () => {
    try {
      if (!booking) throw new Error('The booking is not stored');
      const { lastName } = booking;
      const { data, error } = await getTickets({ variables: { lastName, reference: pnr } });
      const tickets = data?.bookingLogin?.booking?.tickets;
      // An error only counts if no tickets came with it. With two tickets and an error, the two
      // are stored and the error is dropped.
      if (!tickets?.length && error) throw error;
      // An answer without a list leaves the stored tickets as they are, whereas an empty list
      // without an error is still dispatched.
      if (!tickets) return;
      const isUpcoming = searchType === SearchType.UPCOMING_BOOKINGS;
      const addTickets = isUpcoming ? addTicketsToBooking : addPastTicketsToBooking;
      dispatch(addTickets({ pnr, tickets }));
    } catch (error) {
      logError('Error fetching tickets', error);
      setFeedback({ isError: true, message: i18n.t('error.label.general') });
    }
  });
  // Runs once per mount, and `void` keeps the promise from being taken for a cleanup function.
  useEffect(() => void fetchTickets(), []);

  return readTickets(booking, opened);
}
