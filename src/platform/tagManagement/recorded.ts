/*
 * Sends the start, views and events of tag management to the recorder, and reports a successful
 * start without waiting for it.
 */
import { record } from '../recorder';
import type { TagManagement } from './contract';

export const recordedTags: TagManagement = {
  start: async settings => {
    record('tagManagement', 'start', settings);
    return true;
  },
  getVisitorId: async () => 'recordedvisitor',
  trackView: (name, dataLayer) => record('tagManagement', name, dataLayer),
  trackEvent: (name, dataLayer) => record('tagManagement', name, dataLayer),
};
