/*
 * Applies the traveller's answer about analytics consent. A changed answer goes to analytics and
 * starts a new session; an unchanged one is only stored again.
 */
import { setAnalyticsPrivacyDetails, setAnalyticsUserInfo } from '@/analytics';
import { logError } from '@/core/services/logError';
import { dispatch, getState } from '@/core/store/access';

import { storeAnalyticsFlag } from './actions';
import { setAppInstanceIdAndSessionionId } from './installation';

export function setAnalyticsFlag(allowed: boolean): void {
  const state = getState();
  const isChanged = state.app.analyticsFlag !== allowed;
  if (isChanged) {
    if (allowed) {
      setAnalyticsUserInfo(state).catch((error: unknown) => logError('analyticsUserInfo', error));
    }
    setAnalyticsPrivacyDetails(allowed).catch((error: unknown) =>
      logError('analyticsPrivacyDetails', error),
    );
  }
  dispatch(storeAnalyticsFlag(allowed));
  // Must follow the dispatch, since the session reads the consent from the store as its first
  // step.
  if (isChanged) void setAppInstanceIdAndSessionionId();
}
