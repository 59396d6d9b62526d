import { atAppServer } from './appServer';
import { isAndroid } from './device';

/** The operator's own services. */
export const API = atAppServer(BUILD_SETTINGS.API);
export const API_KEY = BUILD_SETTINGS.API_KEY;
export const GATEWAY_URL = atAppServer(BUILD_SETTINGS.GATEWAY_URL);
export const CUSTOMER_IDENTITY_URL = atAppServer(BUILD_SETTINGS.CUSTOMER_IDENTITY_URL);
export const PUBLIC_ADDRESS_URL = BUILD_SETTINGS.PUBLIC_ADDRESS_URL;

export const SENTRY_CONFIG = {
  DNS: BUILD_SETTINGS.SENTRY_DNS,
  ENV: BUILD_SETTINGS.SENTRY_ENV,
};

export const LAUNCHDARKLY_CONFIG = {
  MOBILE_SDK_KEY: BUILD_SETTINGS.LAUNCHDARKLY_MOBILE_SDK_KEY,
  ENVIRONMENT: BUILD_SETTINGS.LAUNCHDARKLY_ENVIRONMENT,
};

export const AIRSHIP_CONFIG = {
  APP_KEY: BUILD_SETTINGS.AIRSHIP_APP_KEY,
  SECRET: BUILD_SETTINGS.AIRSHIP_SECRET,
};

export const CONDUCTRICS_URL = BUILD_SETTINGS.CONDUCTRICS_URL;

/** "Staging" and "Production" are tracked by tag management; any other text is not. */
export const ANALYTICS_ENVIRONMENT = BUILD_SETTINGS.ANALYTICS_ENVIRONMENT;

/** Firebase takes its keys from a file of its own for each system. */
export const HAS_FIREBASE =
  (isAndroid ? BUILD_SETTINGS.FIREBASE_ANDROID_FILE : BUILD_SETTINGS.FIREBASE_IOS_FILE) !== '';

export const HAS_TEALIUM = BUILD_SETTINGS.TEALIUM_ENABLED !== '';
