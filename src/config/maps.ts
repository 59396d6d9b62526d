import { isIOS } from './device';
import { setting } from './setting';

/** An iPhone has maps of its own; an Android phone needs a key for them. */
export const HAS_MAPS = isIOS || setting(BUILD_SETTINGS.GOOGLE_MAPS_ANDROID_KEY) !== '';
