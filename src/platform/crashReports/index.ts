import { SENTRY_CONFIG } from '@/config/services';

import type { CrashReports } from './contract';
import { recordedReports } from './recorded';
import type * as Sentry from './sentry';

/** Loaded only if there is a key. Without one its native code may be missing. */
const loadSentry = () => (require('./sentry') as typeof Sentry).sentryReports;

export const crashReports: CrashReports = {
  ...(SENTRY_CONFIG.DNS ? loadSentry() : recordedReports),
  getUncaughtErrorHandler: () => ErrorUtils.getGlobalHandler(),
  setUncaughtErrorHandler: handler => ErrorUtils.setGlobalHandler(handler),
};
