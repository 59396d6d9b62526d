import type { RootState } from '@/core/store/rootState';
import { getLocaleCurrency, getLocaleLanguage, getLocaleMarket } from '@/localisation/markets';

import { isTrackedEnvironment } from './environment';
import { tealiumTrackView } from './messages';
import { describeCustomer, describeNotifications, describePoints, getUserId } from './traveller';

/** The part of the store that describes the traveller. */
export type TravellerSlices = Pick<RootState, 'user' | 'locale'> & Partial<Pick<RootState, 'app'>>;

/**
 * Sent with every view: where the traveller is, and who. Includes the consent, but is sent without
 * it too.
 */
export const createViewParams = (
  screen_name: string,
  { user: { account }, locale: { locale }, app }: TravellerSlices,
) => ({
  screen_name,
  market: getLocaleMarket(locale),
  language: getLocaleLanguage(locale),
  currency: getLocaleCurrency(locale),
  notifications_detail: describeNotifications(
    app?.notificationsEnabled.journeyAlerts,
    app?.notificationsEnabled.offers,
  ),
  analytics_enabled: String(Boolean(app?.analyticsFlag)),
  isLoggedIn: account !== null,
  user_id: getUserId(app),
  user_joined_session_id: app?.appInstanceIdAndSessionId ?? '',
  // The name is that of the reports, but the value is the customer's id, which they are joined on.
  customer_hashedemail: account?.customerId ?? '',
  ...describeCustomer(account),
});

type FlatFields = {
  isLoggedIn?: boolean;
  loyaltyTier?: string;
  membershipID?: string;
  market?: string;
  language?: string;
  currency?: string;
  notificationsEnabled?: { journeyAlerts?: boolean; offersAndDeals?: boolean };
  analyticsEnabled?: boolean | string;
  userID?: string;
  userJoinedSessionID?: string;
  customerHashedEmail?: string;
  customerIsAdmin?: boolean;
  businessID?: string;
  pointsToSpend?: number;
  pointsToUpgrade?: number;
};

/** For screens that pass their own values instead of reading the store. */
export function legacyTrackScreenView(screen_name: string, fields: FlatFields): void {
  if (!isTrackedEnvironment()) return;

  const { notificationsEnabled, pointsToSpend, pointsToUpgrade } = fields;
  const hasPoints = pointsToSpend !== undefined && pointsToUpgrade !== undefined;
  tealiumTrackView({
    screen_name,
    market: fields.market,
    language: fields.language,
    currency: fields.currency,
    notifications_detail: describeNotifications(
      notificationsEnabled?.journeyAlerts,
      notificationsEnabled?.offersAndDeals,
    ),
    analytics_enabled: fields.analyticsEnabled?.toString(),
    isLoggedIn: fields.isLoggedIn,
    user_id: fields.userID,
    user_joined_session_id: fields.userJoinedSessionID,
    customer_hashedemail: fields.customerHashedEmail,
    customer_is_admin: fields.customerIsAdmin?.toString() ?? '',
    businessID: fields.businessID,
    membershipID: fields.membershipID,
    membershipDetails: hasPoints ? describePoints(pointsToSpend, pointsToUpgrade) : '',
    pointsToSpend,
    pointsToUpgrade,
    loyaltyTier: fields.loyaltyTier,
  });
}
