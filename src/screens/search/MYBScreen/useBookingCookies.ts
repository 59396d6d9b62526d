/*
 * Exchanges a booking reference and last name for a booking login, writes that login into cookies
 * and reports how far it has got. One effect does it all: it asks for the login, sets both cookies
 * and only then reports 'ready', while a failure at any step ends in 'failed'. Its cleanup removes
 * the cookies again.
 */
import { useEffect, useState } from 'react';

import { logError, SENTRY_WEB_CONTEXT } from '@/core/services/logError';
import { useGetBookingAccessTokenMutation } from '@/data/bookings/hooks';
import {
  COOKIE_DOMAIN,
  COOKIE_NAMES,
  removeSessionCookies,
  setPageCookies,
} from '@/data/webPages/cookies';

/**
 * The error is caught here because the cleanup doesn't wait for the promise, so nobody else could
 * handle a rejection.
 */
const removeCookies = () =>
  removeSessionCookies().catch((error: unknown) =>
    logError('MYBScreen error on removing cookies', error, SENTRY_WEB_CONTEXT),
  );

/**
 * Sets the cookies that open the operator's pages for one booking, and removes them when the screen
 * closes.
 */
export function useBookingCookies(pnr: string, lastName: string): 'loading' | 'ready' | 'failed' {
  const [getAccessToken] = useGetBookingAccessTokenMutation();
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');

  useEffect(() => {
    // Belongs to this run of the effect, so a run with another booking has its own flag.
    let isOpen = true;

    async function logIn() {
      const { data } = await getAccessToken({ variables: { reference: pnr, lastName } });
      const booking = data?.bookingLogin?.booking;
      // An answer without a booking counts as a failure too: the throw ends in the catch below.
      if (!booking) throw new Error('The answer holds no booking.');
      // If the login arrives after the cleanup, setting cookies now would bring back what was just
      // removed.
      if (!isOpen) return;

      const { CV_BOOKING_LOGIN, CVNTA_MOBILE } = COOKIE_NAMES;
      await setPageCookies([
        { name: CV_BOOKING_LOGIN, domain: COOKIE_DOMAIN, value: JSON.stringify(booking) },
        { name: CVNTA_MOBILE, domain: COOKIE_DOMAIN, value: 'true' },
      ]);
      // Set only after both cookies are stored, so a page that waits for 'ready' finds them.
      setState('ready');
    }

    logIn().catch((error: unknown) => {
      logError('MYBScreen error on getBookingAccessToken', error, SENTRY_WEB_CONTEXT);
      setState('failed');
    });
    // Also runs when the reference or name changes, before the effect starts again.
    return () => {
      isOpen = false;
      void removeCookies();
    };
  }, [getAccessToken, pnr, lastName]);

  return state;
}
