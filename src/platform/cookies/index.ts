/*
 * Writes cookies to WebKit's store on iPhones, and clears session cookies from both stores there.
 */
import CookieManager from '@preeternal/react-native-cookie-manager';

import type { Cookies } from './contract';

export const cookies: Cookies = {
  set: async (site, list) => {
    // One failure rejects the call, though other cookies may be set.
    await Promise.all(
      list.map(cookie => CookieManager.set(site, cookie, { iosCookieStore: 'webKit' })),
    );
  },
  removeSession: async () => {
    await CookieManager.removeSessionCookies({ iosCookieStore: 'both' });
  },
};
