/*
 * Asks the service for a booking, decides what to do with the answer and opens the next screen.
 * loadBooking brings an error inside the answer and a thrown one into the same shape, so
 * findBooking has one place to judge them. The order there matters: choose the details, stop if
 * they have no legs, divert a past trip, and only then store.
 */
import { useState } from 'react';

import { BookingAddedConfirmationScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { getErrorMessage } from '@/core/services/logError';
import { getState } from '@/core/store/access';
import { useAppDispatch } from '@/core/store/hooks';
import { useBookingLoginMutation } from '@/data/bookings/hooks';
import { hasLegs, isPastArrival, isPastDeparture, legsOf } from '@/data/bookings/rules';
import { getBookingByPNR } from '@/data/bookings/selectors';
import { addManualBooking } from '@/data/bookings/slice';
import { refreshOutdatedBookings } from '@/data/bookings/thunks';
import { isOffline } from '@/data/clients';
import { getBookingPage } from '@/screens/bookings/rules/bookingPages';

export type BookingSearch = { pnr: string; lastName: string };

/** Finds a booking and stores it. For a past trip, opens the operator's page instead. */
export function useFindBooking(locale: string) {
  const { pushOutcome } = useNavigation();
  const dispatch = useAppDispatch();
  const [bookingLogin] = useBookingLoginMutation({ errorPolicy: 'all' });
  const [failure, setFailure] = useState<'notFound' | 'offline'>();

  const findBooking = async (search: BookingSearch) => {
    setFailure(undefined);
    // The capitals are for the key in the store. The request and the page of a past trip get the
    // reference as the search has it.
    const pnr = search.pnr.toUpperCase();
    const { booking, error } = await loadBooking(search);
    // A partial response would remove parts of a booking that is already on the phone.
    const kept = booking && error ? getBookingByPNR(getState(), pnr)?.details : undefined;
    // A complete answer is used as it is, and a partial one gives way to stored details. With
    // nothing stored, a partial answer still counts, provided that it has legs.
    const details = kept ?? booking;
    if (!details || !hasLegs(details)) {
      setFailure(error && isOffline(error) ? 'offline' : 'notFound');
      return;
    }
    const legs = legsOf(details);
    // Both must hold: a traveller who has left but not arrived still gets the booking stored.
    if (isPastDeparture(legs) && isPastArrival(legs)) {
      void pushOutcome(getBookingPage('dashboard', { ...search, locale }));
      return;
    }
    if (!kept) dispatch(addManualBooking({ pnr, lastName: search.lastName, details }));
    // If it was already there, it may have new tickets.
    dispatch(refreshOutdatedBookings());
    void pushOutcome({ name: BookingAddedConfirmationScreen, passProps: { pnr } });
  };

  const loadBooking = async ({ pnr: reference, lastName }: BookingSearch) => {
    try {
      const { data, error } = await bookingLogin({ variables: { reference, lastName } });
      return { booking: data?.bookingLogin?.booking, error };
    } catch (error) {
      // The error is returned, not thrown on. Without a booking, findBooking reaches its failure
      // branch, where the error decides between offline and not found.
      console.debug('The booking could not be found', getErrorMessage(error));
      return { error };
    }
  };

  return { findBooking, failure };
}
