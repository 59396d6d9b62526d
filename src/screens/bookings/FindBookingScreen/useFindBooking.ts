import { useState } from 'react';

import { DEEPLINK_DASHBOARD } from '@/config/manageBookingPages';
import { BookingAddedConfirmationScreen, MYBScreen } from '@/core/navigation/names';
import { push } from '@/core/navigation/navigator';
import { getErrorMessage } from '@/core/services/logError';
import { useAppDispatch } from '@/core/store/hooks';
import { useBookingLoginMutation } from '@/data/bookings/hooks';
import { hasLegs, isPastArrival, isPastDeparture, legsOf } from '@/data/bookings/rules';
import { addManualBooking } from '@/data/bookings/slice';
import { getManageBookingUrl } from '@/screens/bookings/rules/manageBookingUrl';

export type BookingSearch = { pnr: string; lastName: string };

/** Looks a booking up and keeps it, or shows the page of one that is over. */
export function useFindBooking(componentId: string, market: string) {
  const dispatch = useAppDispatch();
  const [bookingLogin, { loading }] = useBookingLoginMutation({ errorPolicy: 'all' });
  const [hasFailed, setHasFailed] = useState(false);

  const openPageOfPastTrip = ({ pnr, lastName }: BookingSearch) => {
    const url = getManageBookingUrl(DEEPLINK_DASHBOARD, { pnr, lastName, locale: market });
    void push(componentId, { name: MYBScreen, passProps: { pnr, lastName, url } });
  };

  const findBooking = async (search: BookingSearch) => {
    setHasFailed(false);
    const details = await loadBooking(search);
    if (!details || !hasLegs(details)) {
      setHasFailed(true);
      return;
    }
    const legs = legsOf(details);
    if (isPastDeparture(legs) && isPastArrival(legs)) {
      openPageOfPastTrip(search);
      return;
    }
    const pnr = search.pnr.toUpperCase();
    dispatch(addManualBooking({ pnr, lastName: search.lastName, details }));
    void push(componentId, { name: BookingAddedConfirmationScreen, passProps: { pnr } });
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

  return { findBooking, isLoading: loading, hasFailed };
}
