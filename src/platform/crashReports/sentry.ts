/*
 * Sends errors to Sentry. Tags from `setTag` go to the global scope and so into later reports,
 * while those given to `captureError` live in a scope of their own that ends with that report.
 */
import * as Sentry from '@sentry/react-native';

import type { CrashReports } from './contract';
import { isParseError } from './parseErrors';

export const sentryReports: Pick<CrashReports, 'start' | 'setTag' | 'captureError'> = {
  start: ({ address, environment, ignoreErrors }) =>
    Sentry.init({
      dsn: address,
      environment,
      ignoreErrors,
      debug: false,
      tracesSampleRate: 0,
      enableWatchdogTerminationTracking: false,
      // The package reports uncaught errors by itself, so their messages are checked here.
      beforeSend: event => {
        // An event can hold several exceptions. A `SyntaxError` keeps just that name as its
        // message.
        for (const exception of event.exception?.values ?? []) {
          if (isParseError(exception.type)) exception.value = exception.type;
        }
        return event;
      },
    }),
  setTag: (name, value) => Sentry.getGlobalScope().setTag(name, value),
  captureError: (error, tags = {}, extras = {}) =>
    Sentry.withScope(scope => {
      scope.setTags(tags);
      scope.setExtras(extras);
      Sentry.captureException(error);
    }),
};
