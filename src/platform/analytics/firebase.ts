import * as Firebase from '@react-native-firebase/analytics';

import { unwatched } from '../unwatched';
import type { Analytics } from './contract';

/** Throws if the service's file is wrong, so it is only called where that is expected. */
const getService = () => Firebase.getAnalytics();

export const firebaseAnalytics: Analytics = {
  logEvent: (name, params) => unwatched(() => Firebase.logEvent(getService(), name, params)),
  logScreenView: params => unwatched(() => Firebase.logScreenView(getService(), params)),
  setUserProperties: properties =>
    unwatched(() => Firebase.setUserProperties(getService(), properties)),
  setCollectionEnabled: async enabled =>
    Firebase.setAnalyticsCollectionEnabled(getService(), enabled),
  getAppInstanceId: async () => Firebase.getAppInstanceId(getService()),
};
