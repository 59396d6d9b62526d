/*
 * Turns a snapshot of the store into an analytics event. Nothing subscribes to the store, so on a
 * mounted screen only another path or outsiderTier sends a second one.
 */
import { useEffect } from 'react';

import { legacyTrackScreenView } from '@/analytics';
import { getState } from '@/core/store/access';
import { getLocaleLanguage, getLocaleMarket } from '@/localisation/markets';

/** Reports a view once, when the screen opens. `outsiderTier` is the tier of non-members. */
export function useClubScreenView(path: string, outsiderTier = ''): void {
  useEffect(() => {
    const { app, locale, user } = getState();
    const loyalty = user.account?.profile?.loyalty;
    // A loyalty record without a membership number counts as an outsider's. Signed-out visitors
    // report '' below, even with an outsiderTier.
    const tier = loyalty?.membershipNumber ? loyalty.tier?.name : outsiderTier;
    legacyTrackScreenView(path, {
      isLoggedIn: user.account !== null,
      membershipID: loyalty?.membershipNumber ?? '',
      notificationsEnabled: {
        journeyAlerts: app.notificationsEnabled.journeyAlerts,
        offersAndDeals: app.notificationsEnabled.offers,
      },
      loyaltyTier: (user.account && tier) ?? '',
      language: getLocaleLanguage(locale.locale),
      market: getLocaleMarket(locale.locale),
      analyticsEnabled: String(Boolean(app.analyticsFlag)),
    });
  }, [path, outsiderTier]);
}
