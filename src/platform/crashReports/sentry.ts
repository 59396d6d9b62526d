import * as Sentry from '@sentry/react-native';

import type { CrashReports } from './contract';

export const sentryReports: Pick<CrashReports, 'start' | 'setTag' | 'captureError'> = {
  start: ({ address, environment, ignoreErrors }) =>
    Sentry.init({
      dsn: address,
      environment,
      ignoreErrors,
      debug: false,
      tracesSampleRate: 0,
      enableWatchdogTerminationTracking: false,
    }),
  setTag: (name, value) => Sentry.getGlobalScope().setTag(name, value),
  captureError: (error, tags = {}, extras = {}) =>
    Sentry.withScope(scope => {
      scope.setTags(tags);
      scope.setExtras(extras);
      Sentry.captureException(error);
    }),
};
