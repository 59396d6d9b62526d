import type { CrashReports } from './contract';
import { recordedReports } from './recorded';

export const crashReports: CrashReports = {
  ...recordedReports,
  // Browsers always log uncaught errors to the console too.
  getUncaughtErrorHandler: () => undefined,
  setUncaughtErrorHandler: handler => {
    window.addEventListener('error', event => handler(event.error ?? event.message, true));
    window.addEventListener('unhandledrejection', event => handler(event.reason, false));
  },
};
