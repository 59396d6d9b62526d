import { setAnalyticsPrivacyDetails, setAnalyticsUserInfo } from '@/analytics';
import { logError } from '@/core/services/logError';
import { dispatch, getState } from '@/core/store/access';

import { storeAnalyticsFlag } from './actions';

export function setAnalyticsFlag(allowed: boolean): void {
  const state = getState();
  if (state.app.analyticsFlag !== allowed) {
    if (allowed) {
      setAnalyticsUserInfo(state).catch((error: unknown) => logError('analyticsUserInfo', error));
    }
    setAnalyticsPrivacyDetails(allowed).catch((error: unknown) =>
      logError('analyticsPrivacyDetails', error),
    );
  }
  dispatch(storeAnalyticsFlag(allowed));
}
