/*
 * Hands each event, property and setting to `record` under the heading `analytics`, and answers
 * with a fixed instance id.
 */
import { record } from '../recorder';
import type { Analytics } from './contract';

export const recordedAnalytics: Analytics = {
  logEvent: (name, params) => record('analytics', name, params),
  // A screen view has no name argument, so it gets a fixed one.
  logScreenView: params => record('analytics', 'screen_view', params),
  setUserProperties: properties => record('analytics', 'setUserProperties', properties),
  setCollectionEnabled: async enabled => record('analytics', 'setCollectionEnabled', { enabled }),
  getAppInstanceId: async () => 'recordedinstance',
};
