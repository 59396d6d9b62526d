import { WEB_DOMAIN } from '@/config/webPages';
import { cookies } from '@/platform/cookies';
import type { SessionCookie } from '@/platform/cookies/contract';
import { inTime } from '@/platform/inTime';

/** With the leading dot, cookies are sent to every host of the domain. */
export const COOKIE_DOMAIN = `.${WEB_DOMAIN}`;

export const COOKIE_NAMES = {
  CV_BOOKING_LOGIN: 'cvBookingLogin',
  CVNTA_MOBILE: '_cvntaMobile',
} as const;

/** The web views of older iPhones sometimes don't say that a cookie is set. */
const LONGEST_CHANGE_MS = 5000;

/**
 * Runs changes one after another. If a page closes while its cookies are being set, they are still
 * removed, but not those of the next page.
 */
let lastChange: Promise<void> = Promise.resolve();

function inTurn(change: () => Promise<void>): Promise<void> {
  const done = lastChange.then(() => inTime(LONGEST_CHANGE_MS, change()));
  lastChange = done.catch(() => undefined);
  return done;
}

export const setPageCookies = (list: readonly SessionCookie[]): Promise<void> =>
  inTurn(() => cookies.set(`https://${WEB_DOMAIN}`, list));

export const removeSessionCookies = (): Promise<void> => inTurn(cookies.removeSession);
