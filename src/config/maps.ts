import { isIOS } from './device';
import { setting } from './setting';

/** iPhones have built-in maps. Android phones need a key. */
export const HAS_MAPS = isIOS || setting(BUILD_SETTINGS.GOOGLE_MAPS_ANDROID_KEY) !== '';
