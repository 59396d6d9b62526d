/*
 * Sends the app's analytics to Firebase. The three reporting methods go through `unwatched` and
 * give the caller nothing to wait for, while switching collection and reading the instance id
 * return promises that can reject. The service is looked up anew for each call.
 */
import * as Firebase from '@react-native-firebase/analytics';
import { getApp } from '@react-native-firebase/app';
import { initializePerformance } from '@react-native-firebase/perf';

import { unwatched } from '../unwatched';
import type { Analytics } from './contract';

/** Throws if the service's file is wrong, so it is only called where that is expected. */
const getService = () => Firebase.getAnalytics();

export const firebaseAnalytics: Analytics = {
  logEvent: (name, params) => unwatched(() => Firebase.logEvent(getService(), name, params)),
  logScreenView: params => unwatched(() => Firebase.logScreenView(getService(), params)),
  setUserProperties: properties =>
    unwatched(() => Firebase.setUserProperties(getService(), properties)),
  setCollectionEnabled: async enabled => {
    // Performance monitoring follows the same switch, but only after analytics has taken it: if
    // this rejects, the lines below don't run.
    await Firebase.setAnalyticsCollectionEnabled(getService(), enabled);
    const settings = { dataCollectionEnabled: enabled, instrumentationEnabled: enabled };
    initializePerformance(getApp(), settings);
  },
  getAppInstanceId: async () => Firebase.getAppInstanceId(getService()),
};
