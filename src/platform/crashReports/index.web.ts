import type { CrashReports } from './contract';
import { recordedReports } from './recorded';

export const crashReports: CrashReports = {
  ...recordedReports,
  // The browser goes on to its console by itself, whoever listens.
  getUncaughtErrorHandler: () => undefined,
  setUncaughtErrorHandler: handler => {
    window.addEventListener('error', event => handler(event.error ?? event.message, true));
    window.addEventListener('unhandledrejection', event => handler(event.reason, false));
  },
};
