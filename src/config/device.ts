import { profile } from './profile';

export const isIOS: boolean = profile.isIOS;
export const isAndroid: boolean = profile.isAndroid;
export const isIPad: boolean = profile.isIPad;

/** The API level on Android, the version text on iOS. */
export const PLATFORM_VERSION: number | string = profile.version;

/** The system's name, as used by the operator's services. */
export const PLATFORM_NAME = isAndroid ? 'android' : 'ios';

/** Before API level 33 Android apps may send notifications without asking. */
export const ANDROID_PERMISSIONS_ENABLED_BY_DEFAULT = isAndroid && Number(PLATFORM_VERSION) < 33;
