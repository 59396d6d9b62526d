import { isPlainObject } from '@reduxjs/toolkit';

import { getState } from '@/core/store/access';
import type { RootState } from '@/core/store/rootState';
import { analytics } from '@/platform/analytics';
import type { EventParams } from '@/platform/analytics/contract';
import { getTrackingTransparencyStatus } from '@/platform/permissions';

import type { AnalyticsEventName } from './events';
import { getAnalyticsParams, getUserProperties } from './traveller';

/** The service rejects events with more parameters. */
const MAX_PARAMS = 25;

type EventRecord = { event?: AnalyticsEventName } & EventParams;

const isDataWithinFirebaseParams = (params: EventParams) =>
  Object.keys(params).length <= MAX_PARAMS;

const withoutEmptyValues = (params: EventParams): EventParams =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => value != null));

/** Sends an event. Its name is `eventName`, or the value of `event` by default. */
export async function sendDataLayer(
  data: EventRecord,
  eventName?: AnalyticsEventName,
): Promise<void> {
  if (getState().app.analyticsFlag !== true || !isPlainObject(data)) return;

  const { event, ...callersParams } = data;
  const name = eventName || event;
  if (!name) return;

  // Reports group events by travel state. The app doesn't track one, so it always sends this.
  const params = { ...callersParams, travelState: 'no-state' };
  const fitting = [params, withoutEmptyValues(params)].find(isDataWithinFirebaseParams);
  analytics.logEvent(name, fitting);
}

export function logScreenView(screen_name: string): void {
  const state = getState();
  if (state.app.analyticsFlag !== true) return;

  analytics.logScreenView(getAnalyticsParams(state, screen_name));
}

/** Takes the state as an argument, since the consent isn't stored yet at this point. */
export async function setAnalyticsUserInfo(state: RootState): Promise<void> {
  if (!(await getTrackingTransparencyStatus())) return;

  analytics.setUserProperties(getUserProperties(state));
}

export async function setAnalyticsPrivacyDetails(enabled = true): Promise<void> {
  await analytics.setCollectionEnabled(enabled);
}
