import { getState } from '@/core/store/access';
import { crashReports } from '@/platform/crashReports';
import { isParseError } from '@/platform/crashReports/parseErrors';

/** The tag that says where a report comes from. */
export const SENTRY_CONTEXT_TAG = 'context';

export const SENTRY_NATIVE_CONTEXT = 'native';
export const SENTRY_WEB_CONTEXT = 'webview';
export const SENTRY_BOOKING_SCREEN = 'bookingScreen';
export const SENTRY_TICKETS_SCREEN = 'ticketsScreen';
export const SENTRY_PASSBOOK = 'passbook';
export const SENTRY_GET_PROFILE = 'getProfile';

/** Anything else that was thrown has no readable text. */
export function getErrorMessage(error: unknown): string {
  if (typeof error === 'string') return error;
  if (error instanceof Error && isParseError(error.name)) return error.name;
  if (typeof error === 'object' && error !== null && 'message' in error) {
    if (typeof error.message === 'string') return error.message;
  }
  return 'Unknown error';
}

/** What was thrown, with its own stack where that may be told. */
export const toReport = (thrown: unknown): Error =>
  thrown instanceof Error && !isParseError(thrown.name)
    ? thrown
    : new Error(getErrorMessage(thrown));

/**
 * Reports a failure. `label` names the step that failed; never pass anything the traveller has
 * typed.
 */
export function logError(label: string, error: unknown, context?: string): void {
  const report = new Error(`${label}: ${JSON.stringify(getErrorMessage(error))}`);
  try {
    crashReports.captureError(report, context ? { [SENTRY_CONTEXT_TAG]: context } : undefined);
  } catch (refusal) {
    console.warn('A report was not taken', refusal);
  }
}

/** For reports about how the app is used. They need the traveller's consent. */
export function userEnabledLogError(error: string): void {
  if (getState().app.analyticsFlag === true) logError('User enabled error', error);
}
