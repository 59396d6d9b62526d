import { useEffect, useState } from 'react';

import { logError } from '@/core/services/logError';
import { onReturn } from '@/core/services/onReturn';
import { dispatch, getState } from '@/core/store/access';
import { useAppSelector } from '@/core/store/hooks';
import type { BookingRequest } from '@/data/bookings/actions';
import { joinLogin } from '@/data/bookings/requests';
import { getBookingByPNR } from '@/data/bookings/selectors';
import { addManualBooking } from '@/data/bookings/slice';
import { BookingType } from '@/data/bookings/state';
import type { Booking } from '@/data/bookings/state';
import { patiently } from '@/platform/patiently';

type ConfirmedBooking =
  | { state: 'loading' }
  /** The booking couldn't be loaded yet, but it has been paid. */
  | { state: 'failed' }
  | { state: 'ready'; details: Booking };

/** Enough for a day. If the bank refuses a payment later, there will never be a booking. */
const patience = { firstPauseMs: 1000, mostTries: 24 * 60 };

const getCustomerId = () => getState().user.account?.customerId;

/** Fails until the service has the booking. Somebody else's is never stored. */
async function storeBooking(request: BookingRequest, buyer: string | undefined): Promise<void> {
  const isNeeded = () =>
    !getBookingByPNR(getState(), request.pnr)?.details && (!buyer || buyer === getCustomerId());
  if (!isNeeded()) return;
  const details = await joinLogin(request);
  if (!isNeeded()) return;
  if (!details) throw new Error('The answer holds no booking');
  const type = buyer ? BookingType.ACCOUNT : BookingType.MANUAL;
  dispatch(addManualBooking({ ...request, details, type }));
}

/**
 * The booking that was just made. Loaded from the service unless it is already on the phone, and as
 * often as it takes, even after the screen has closed: without an account, it would be missing from
 * the app.
 */
export function useConfirmedBooking(pnr: string, lastName: string): ConfirmedBooking {
  const details = useAppSelector(state => getBookingByPNR(state, pnr)?.details);
  const [hasEnded, setHasEnded] = useState(false);

  useEffect(() => {
    if (!pnr) return undefined;
    const buyer = getCustomerId();
    let isLogged = false;
    const load = async () => {
      try {
        await storeBooking({ pnr, lastName }, buyer);
      } catch (error) {
        if (!isLogged) logError('Booking confirmation', error);
        isLogged = true;
        throw error;
      } finally {
        // Also without an error: the buyer's session may have been refused meanwhile.
        setHasEnded(true);
      }
    };
    void patiently(load, patience).catch(() => undefined);
    return onReturn(() => void load().catch(() => undefined));
  }, [pnr, lastName]);

  if (details) return { state: 'ready', details };
  return { state: hasEnded ? 'failed' : 'loading' };
}
