import { atAppServer } from './appServer';
import { setting } from './setting';

/** The operator's own services. */
export const API = atAppServer(BUILD_SETTINGS.API);
export const API_KEY = setting(BUILD_SETTINGS.API_KEY);
export const GATEWAY_URL = atAppServer(BUILD_SETTINGS.GATEWAY_URL);
export const CUSTOMER_IDENTITY_URL = atAppServer(BUILD_SETTINGS.CUSTOMER_IDENTITY_URL);
export const ADV_PAX_INFO_URL = atAppServer(BUILD_SETTINGS.ADV_PAX_INFO_URL);
export const PUBLIC_ADDRESS_URL = setting(BUILD_SETTINGS.PUBLIC_ADDRESS_URL);

export const SENTRY_CONFIG = {
  DNS: setting(BUILD_SETTINGS.SENTRY_DNS),
  ENV: setting(BUILD_SETTINGS.SENTRY_ENV),
};

export const LAUNCHDARKLY_CONFIG = {
  MOBILE_SDK_KEY: setting(BUILD_SETTINGS.LAUNCHDARKLY_MOBILE_SDK_KEY),
  ENVIRONMENT: setting(BUILD_SETTINGS.LAUNCHDARKLY_ENVIRONMENT),
};

export const AIRSHIP_CONFIG = {
  APP_KEY: setting(BUILD_SETTINGS.AIRSHIP_APP_KEY),
  SECRET: setting(BUILD_SETTINGS.AIRSHIP_SECRET),
};

export const CONDUCTRICS_URL = setting(BUILD_SETTINGS.CONDUCTRICS_URL);

/** Tag management tracks "Staging" and "Production", and no other value. */
export const ANALYTICS_ENVIRONMENT = setting(BUILD_SETTINGS.ANALYTICS_ENVIRONMENT);

/** Firebase reads its keys from a file for each system. A build has either both or none. */
export const HAS_FIREBASE =
  setting(BUILD_SETTINGS.FIREBASE_ANDROID_FILE) !== '' &&
  setting(BUILD_SETTINGS.FIREBASE_IOS_FILE) !== '';

export const HAS_TEALIUM = setting(BUILD_SETTINGS.TEALIUM_ENABLED) !== '';

/** The version of the browser build. Phones report their own. */
export const APP_VERSION = setting(BUILD_SETTINGS.APP_VERSION);
