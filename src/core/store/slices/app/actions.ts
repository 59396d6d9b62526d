/*
 * Creates the actions that change the `app` record; each carries one plain value, which the
 * reducer puts into a single field.
 */
import { createAction } from '@reduxjs/toolkit';

import { ACTION } from '../../vocabulary';

export const setAppState = createAction<string>(ACTION.SET_APP_STATE);

/**
 * Counts only while `cid` is still empty, so dispatching it at every start is harmless.
 */
export const storeCid = createAction<string>(ACTION.GENERATE_CID);
export const storeSessionId = createAction<string>(ACTION.SET_APP_INSTANCE_ID_AND_SESSION_ID);
export const storeAnalyticsFlag = createAction<boolean>(ACTION.SET_ANALYTICS_FLAG);
export const storeAppVersion = createAction<string>(ACTION.SET_APP_VERSION);
export const storeJourneyAlerts = createAction<boolean>(ACTION.SET_JOURNEY_ALERT_NOTIFICATION);
export const storeOffers = createAction<boolean>(ACTION.SET_OFFER_AND_DEALS_NOTIFICATION);
