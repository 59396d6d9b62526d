/*
 * Keeps alerts in three categories, each with its own lists of dismissed ones. New alerts replace
 * the `alerts` of all three, a refresh replaces one whole category, and a dismissal replaces the
 * two dismissed lists of one. The lists arrive finished: the reducer replaces and never appends or
 * filters.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import { ACTION } from '../../vocabulary';
import { initialTravelAlert } from './state';
import type { TravelAlertType } from './state';

type AlertsFound = {
  equipmentChangedAlerts: unknown[];
  OFEDisruptedAlerts: unknown[];
  OFEFreeExchangeAlerts: unknown[];
};

type AlertsTrimmed = {
  alertType: TravelAlertType;
  trimmedAlerts: unknown[];
  trimmedDismissedAlertList: unknown[];
  trimmedDismissedDashboardAlertList: unknown[];
};

/**
 * Both lists have to be complete, since whatever they leave out is no longer dismissed.
 */
type AlertsDismissed = {
  alertType: TravelAlertType;
  newTrimmedDismissedList: unknown[];
  newTrimmedDismissedDashboardAlertList: unknown[];
};

export default createReducer(initialTravelAlert, builder =>
  builder
    .addCase(ACTION.GET_TRAVEL_ALERTS, (state, { payload }: PayloadAction<AlertsFound>) => {
      // The dismissed lists stay as they are, so earlier dismissals outlast newly found alerts.
      state.equipmentChanged.alerts = payload.equipmentChangedAlerts;
      state.OFEDisrupted.alerts = payload.OFEDisruptedAlerts;
      state.OFEFreeExchange.alerts = payload.OFEFreeExchangeAlerts;
    })
    .addCase(ACTION.REFRESH_TRAVEL_ALERT, (state, { payload }: PayloadAction<AlertsTrimmed>) => {
      // Replaces the category as a whole, so the payload has to bring all three lists.
      state[payload.alertType] = {
        alerts: payload.trimmedAlerts,
        dismissedAlerts: payload.trimmedDismissedAlertList,
        dismissedDashboardAlerts: payload.trimmedDismissedDashboardAlertList,
      };
    })
    .addCase(ACTION.DISMISS_BOTH_ALERTS, (state, { payload }: PayloadAction<AlertsDismissed>) => {
      const category = state[payload.alertType];
      category.dismissedAlerts = payload.newTrimmedDismissedList;
      category.dismissedDashboardAlerts = payload.newTrimmedDismissedDashboardAlertList;
      // One flag for all categories, raised until `RESET_DISMISSED_ALERT` lowers it.
      state.hasDismissedTravelAlert = true;
    })
    .addCase(ACTION.RESET_DISMISSED_ALERT, state => {
      state.hasDismissedTravelAlert = false;
    })
    .addCase(ACTION.DISMISS_CUSTOMS_CHECK, (state, { payload }: PayloadAction<unknown[]>) => {
      state.customsCheckDismissed = payload;
    }),
);
