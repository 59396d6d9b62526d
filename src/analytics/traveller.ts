/*
 * Derives two flat sets of fields from the whole store: parameters for a screen view and
 * properties for the installation. Both share the membership, email hash and notification helpers,
 * but take their session fields from different places. Missing text becomes an empty string, so
 * the keys are the same for guests and customers.
 */
import type { RootState } from '@/core/store/rootState';
import { getLocaleCurrency, getLocaleLanguage, getLocaleMarket } from '@/localisation/markets';

const getMembership = ({ user: { account } }: RootState) => ({
  user_membership_id: account?.profile?.loyalty?.membershipNumber ?? '',
  user_business_id: account?.profile?.businessProfile?.businessId ?? '',
  user_loyalty_tier: account?.profile?.loyalty?.tier?.name ?? '',
});

/** Stored only by older versions of the app. */
const getHashedEmail = ({ auth }: RootState) => auth.authentication?.emailHash ?? '';

/**
 * Text rather than a boolean, and about the permission, not about single kinds of notification.
 */
const getNotificationPermission = ({ permissions }: RootState) =>
  permissions.notificationPermissionEnabled ? 'true' : 'false';

/** Sent to the analytics service with each screen view. */
export const getAnalyticsParams = (state: RootState, screen_name: string) => {
  const { locale } = state.locale;
  // One value fills three fields below, so they can't differ within a view.
  const session = state.app.appInstanceIdAndSessionId ?? '';

  return {
    screen_name,
    market: getLocaleMarket(locale),
    language: getLocaleLanguage(locale),
    currency: getLocaleCurrency(locale),
    platform: 'app',
    user_is_logged_in: state.user.account !== null,
    user_hashed_email: getHashedEmail(state),
    ...getMembership(state),
    user_cid: session,
    user_client_id: session,
    user_joined_session_id: session,
    notifications_detail: getNotificationPermission(state),
  };
};

/** Stored by the analytics service for the installation. */
export const getUserProperties = (state: RootState) => {
  // Comes from the stored authentication, not from the app slice that supplies the other two ids,
  // so it is empty when no authentication is stored.
  const formerSession = state.auth.authentication?.cid ?? '';

  return {
    cvnta_cid: state.app.cid,
    user_hashed_email: getHashedEmail(state),
    ...getMembership(state),
    user_cid: state.app.cid,
    user_client_id: formerSession,
    user_joined_session_id: formerSession,
    notifications_detail: getNotificationPermission(state),
  };
};
