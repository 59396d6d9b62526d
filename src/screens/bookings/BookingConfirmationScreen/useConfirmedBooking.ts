import { useEffect, useState } from 'react';

import { logError } from '@/core/services/logError';
import { onReturn } from '@/core/services/onReturn';
import { dispatch, getState } from '@/core/store/access';
import { useAppSelector } from '@/core/store/hooks';
import { useBookingLoginMutation } from '@/data/bookings/hooks';
import { getBookingByPNR } from '@/data/bookings/selectors';
import { addManualBooking } from '@/data/bookings/slice';
import { BookingType } from '@/data/bookings/state';
import type { Booking } from '@/data/bookings/state';

type ConfirmedBooking =
  | { state: 'loading' }
  /** The booking couldn't be loaded yet, but it has been paid. */
  | { state: 'failed' }
  | { state: 'ready'; details: Booking };

/**
 * The booking that was just made. Loaded from the service unless it is already on the phone, and as
 * often as it takes: without an account, it would be missing from the app.
 */
export function useConfirmedBooking(pnr: string, lastName: string): ConfirmedBooking {
  const details = useAppSelector(state => getBookingByPNR(state, pnr)?.details);
  const [bookingLogin] = useBookingLoginMutation();
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    let isLoading = false;
    async function load() {
      if (!pnr || isLoading || getBookingByPNR(getState(), pnr)?.details) return;
      isLoading = true;
      try {
        const { data } = await bookingLogin({ variables: { reference: pnr, lastName } });
        const loaded = data?.bookingLogin?.booking;
        if (!loaded) throw new Error('The answer holds no booking');
        const type = getState().user.account ? BookingType.ACCOUNT : BookingType.MANUAL;
        dispatch(addManualBooking({ pnr, lastName, details: loaded, type }));
      } catch (error) {
        logError('Booking confirmation', error);
        setHasFailed(true);
      }
      isLoading = false;
    }
    void load();
    return onReturn(() => void load());
  }, [bookingLogin, pnr, lastName]);

  if (details) return { state: 'ready', details };
  return { state: hasFailed ? 'failed' : 'loading' };
}
