import { SENTRY_CONFIG } from '@/config/services';
import { getState } from '@/core/store/access';
import { crashReports } from '@/platform/crashReports';

import { getErrorMessage, logError, SENTRY_CONTEXT_TAG, SENTRY_NATIVE_CONTEXT } from './logError';

/** A wrong password is a user error, not a fault of the app. */
export const SENTRY_IGNORE_ERRORS = ['NotAuthorizedException'];

export function startCrashReports(): void {
  crashReports.start({
    address: SENTRY_CONFIG.DNS,
    environment: SENTRY_CONFIG.ENV,
    ignoreErrors: SENTRY_IGNORE_ERRORS,
  });
  crashReports.setTag(SENTRY_CONTEXT_TAG, SENTRY_NATIVE_CONTEXT);
}

function reportUncaught(error: unknown): void {
  const { cid } = getState().app;
  const label = cid ? `Error Report: [CID: ${cid} - ${getErrorMessage(error)}]` : 'Error Report:';
  logError(label, error);
}

/** Reports uncaught errors, then lets the platform handle them. It may end the app. */
export function errorReportInit(): void {
  const platformsHandler = crashReports.getUncaughtErrorHandler();
  crashReports.setUncaughtErrorHandler((error, isFatal) => {
    reportUncaught(error);
    platformsHandler?.(error, isFatal);
  });
}
