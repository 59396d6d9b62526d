import { setAnalyticsPrivacyDetails, setAnalyticsUserInfo } from '@/analytics';
import { dispatch, getState } from '@/core/store/access';

import { storeAnalyticsFlag } from './actions';

export function setAnalyticsFlag(allowed: boolean): void {
  const state = getState();
  if (state.app.analyticsFlag !== allowed) {
    if (allowed) void setAnalyticsUserInfo(state);
    void setAnalyticsPrivacyDetails(allowed);
  }
  dispatch(storeAnalyticsFlag(allowed));
}
