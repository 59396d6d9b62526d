import * as Firebase from '@react-native-firebase/analytics';

import type { Analytics } from './contract';

const service = Firebase.getAnalytics();

/** The library throws synchronously for reserved names, and rejects later for all other errors. */
async function unwatched(call: () => unknown): Promise<void> {
  try {
    await call();
  } catch (error) {
    console.log('Analytics refused a call', error);
  }
}

export const firebaseAnalytics: Analytics = {
  logEvent: (name, params) => void unwatched(() => Firebase.logEvent(service, name, params)),
  logScreenView: params => void unwatched(() => Firebase.logScreenView(service, params)),
  setUserProperties: properties =>
    void unwatched(() => Firebase.setUserProperties(service, properties)),
  setCollectionEnabled: enabled => Firebase.setAnalyticsCollectionEnabled(service, enabled),
  getAppInstanceId: () => Firebase.getAppInstanceId(service),
};
