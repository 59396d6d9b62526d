import { useEffect, useEffectEvent, useState } from 'react';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { logError } from '@/core/services/logError';
import { getState } from '@/core/store/access';
import { useAppDispatch } from '@/core/store/hooks';
import { useGetTicketsMutation } from '@/data/bookings/hooks';
import { getBookingByPNR } from '@/data/bookings/selectors';
import {
  addPastTicketsToBooking,
  addTicketsToBooking,
  bookingChanged,
} from '@/data/bookings/slice';
import type { StoredBooking, Ticket } from '@/data/bookings/state';
import { fetchBookingDetails } from '@/data/bookings/thunks';
import { i18n } from '@/localisation';

import { getTicketPages, isServed } from './rules/ticketPages';
import type { Opened } from './rules/ticketPages';

/** If the response has seats that the stored booking doesn't, the booking was changed elsewhere. */
const isForAllPassengers = (
  booking: StoredBooking,
  tickets: (Ticket | null)[],
  opened: Opened,
): boolean => {
  const given = tickets.filter(ticket => ticket !== null);
  const details = booking.details && { ...booking.details, tickets: given };
  return getTicketPages({ ...booking, details }, opened).every(isServed);
};

/** Loads the tickets each time the screen opens. Returns whether it is still loading. */
export function useTicketFetch(opened: Opened): boolean {
  const { pnr } = opened;
  const { setFeedback } = useFeedbackState();
  const dispatch = useAppDispatch();
  const [getTickets] = useGetTicketsMutation();
  const [isFetching, setIsFetching] = useState(true);

  const fetchWithBooking = async ({ lastName }: StoredBooking) => {
    dispatch(bookingChanged({ pnr }));
    await dispatch(fetchBookingDetails({ pnr, lastName }));
    if (getBookingByPNR(getState(), pnr)?.isOutdated) {
      throw new Error('The booking is still out of date');
    }
  };

  const fetchTickets = async () => {
    const booking = getBookingByPNR(getState(), pnr);
    if (!booking) throw new Error('The booking is not stored');
    if (booking.isOutdated) return fetchWithBooking(booking);

    const variables = { lastName: booking.lastName, reference: pnr };
    const { data, error } = await getTickets({ variables });
    const tickets = data?.bookingLogin?.booking?.tickets;
    if (!tickets?.length && error) throw error;
    if (!tickets) return undefined;

    const isComplete = Boolean(error) || isForAllPassengers(booking, tickets, opened);
    if (isComplete || !booking.details?.tickets) {
      // Searches both lists, since the booking moves when it arrives, even while the screen is
      // open.
      dispatch(addTicketsToBooking({ pnr, tickets }));
      dispatch(addPastTicketsToBooking({ pnr, tickets }));
    }
    return isComplete ? undefined : fetchWithBooking(booking);
  };

  const fetchAtOpening = useEffectEvent(() =>
    fetchTickets().catch((error: unknown) => {
      logError('Error fetching tickets', error);
      // A message would cover the barcode that the traveller wants to scan.
      const hasTickets = getBookingByPNR(getState(), pnr)?.details?.tickets?.length;
      if (!hasTickets)
        setFeedback({
          isError: true,
          isOnlyForScreen: true,
          message: i18n.t('error.label.general'),
        });
    }),
  );
  useEffect(() => void fetchAtOpening().then(() => setIsFetching(false)), []);

  return isFetching;
}
