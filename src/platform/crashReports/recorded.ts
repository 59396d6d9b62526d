/*
 * Passes errors to `record`, and applies the ignored texts and the shared tags itself.
 */
import { record } from '../recorder';
import type { CrashReports } from './contract';

let ignored: string[] = [];
const tags: Record<string, string> = {};

export const recordedReports: Pick<CrashReports, 'start' | 'setTag' | 'captureError'> = {
  start: ({ environment, ignoreErrors }) => {
    ignored = ignoreErrors;
    record('crashReports', 'start', { environment });
  },
  setTag: (name, value) => {
    tags[name] = value;
  },
  captureError: (error, ownTags, extras) => {
    // Any part of the message may match. Before `start` the list is empty, so nothing is ignored.
    if (ignored.some(text => error.message.includes(text))) return;
    record('crashReports', error.message, { tags: { ...tags, ...ownTags }, extras });
  },
};
