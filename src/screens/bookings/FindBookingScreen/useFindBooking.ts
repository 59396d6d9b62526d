import { useState } from 'react';

import { BookingAddedConfirmationScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { getErrorMessage } from '@/core/services/logError';
import { useAppDispatch } from '@/core/store/hooks';
import { useBookingLoginMutation } from '@/data/bookings/hooks';
import { hasLegs, isPastArrival, isPastDeparture, legsOf } from '@/data/bookings/rules';
import { addManualBooking } from '@/data/bookings/slice';
import { getBookingPage } from '@/screens/bookings/rules/bookingPages';

export type BookingSearch = { pnr: string; lastName: string };

/** Finds a booking and stores it. For a past trip, opens the operator's page instead. */
export function useFindBooking(locale: string) {
  const { push } = useNavigation();
  const dispatch = useAppDispatch();
  const [bookingLogin] = useBookingLoginMutation({ errorPolicy: 'all' });
  const [hasFailed, setHasFailed] = useState(false);

  const findBooking = async (search: BookingSearch) => {
    setHasFailed(false);
    const details = await loadBooking(search);
    if (!details || !hasLegs(details)) {
      setHasFailed(true);
      return;
    }
    const legs = legsOf(details);
    if (isPastDeparture(legs) && isPastArrival(legs)) {
      void push(getBookingPage('dashboard', { ...search, locale }));
      return;
    }
    const pnr = search.pnr.toUpperCase();
    dispatch(addManualBooking({ pnr, lastName: search.lastName, details }));
    void push({ name: BookingAddedConfirmationScreen, passProps: { pnr } });
  };

  const loadBooking = async ({ pnr: reference, lastName }: BookingSearch) => {
    try {
      const { data } = await bookingLogin({ variables: { reference, lastName } });
      return data?.bookingLogin?.booking;
    } catch (error) {
      console.debug('The booking could not be found', getErrorMessage(error));
      return undefined;
    }
  };

  return { findBooking, hasFailed };
}
