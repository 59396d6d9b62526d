/*
 * Keeps the `app` record, with one case for each action of this folder. The cases assign to a
 * draft, from which Redux Toolkit makes the new record; a payload equal to the present value
 * leaves the old record in place.
 */
import { createReducer } from '@reduxjs/toolkit';

import {
  setAppState,
  storeAnalyticsFlag,
  storeAppVersion,
  storeCid,
  storeJourneyAlerts,
  storeOffers,
  storeSessionId,
} from './actions';
import { initialAppInfo } from './state';

export default createReducer(initialAppInfo, builder =>
  builder
    .addCase(storeCid, (app, { payload }) => {
      // Credentials are stored under this id, so a new one would lose them.
      app.cid ||= payload;
    })
    .addCase(storeSessionId, (app, { payload }) => {
      // Replaced by each new session, unlike `cid`, which keeps its first value.
      app.appInstanceIdAndSessionId = payload;
    })
    .addCase(storeAnalyticsFlag, (app, { payload }) => {
      app.analyticsFlag = payload;
    })
    .addCase(setAppState, (app, { payload }) => {
      app.appState = payload;
    })
    .addCase(storeAppVersion, (app, { payload }) => {
      app.appVersion = payload;
    })
    .addCase(storeJourneyAlerts, (app, { payload }) => {
      app.notificationsEnabled.journeyAlerts = payload;
    })
    .addCase(storeOffers, (app, { payload }) => {
      app.notificationsEnabled.offers = payload;
    }),
);
