import { logError, SENTRY_WEB_CONTEXT } from '@/core/services/logError';
import { getState } from '@/core/store/access';
import { getSessionTokens } from '@/data/identity';
import type { SessionTokens } from '@/data/identity';

import { uriCookieValue } from './cookieText';

/** Identifies the app, its installation and the signed-in customer to a page. */
export type PageHeaders = {
  id_token?: string;
  access_token?: string;
  refresh_token?: string;
  _cvntaMobile: string;
  _cvntaCID: string;
};

async function readSessionTokens(): Promise<SessionTokens | undefined> {
  try {
    return await getSessionTokens();
  } catch (error) {
    logError('Session tokens for a web page', error, SENTRY_WEB_CONTEXT);
    return undefined;
  }
}

/**
 * A signed-in customer would buy as a guest if a single request failed while her session is renewed,
 * so it is asked for once more. If that fails too, the page opens as for a guest, which is better than
 * not at all.
 */
export async function findSessionTokens(): Promise<SessionTokens | undefined> {
  const tokens = await readSessionTokens();
  return tokens ?? (getState().user.account ? readSessionTokens() : undefined);
}

export async function getHeaders(cid: string): Promise<PageHeaders> {
  const tokens = await findSessionTokens();
  return {
    ...(tokens && {
      id_token: tokens.idToken,
      access_token: tokens.accessToken,
      refresh_token: tokens.refreshToken,
    }),
    _cvntaMobile: uriCookieValue(true),
    _cvntaCID: uriCookieValue(cid),
  };
}
