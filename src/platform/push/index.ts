import { AIRSHIP_CONFIG } from '@/config/services';

import type * as Airship from './airship';
import type { Push } from './contract';
import { recordedPush } from './recorded';

/** Loaded only if there is a key. Without one its native code may be missing. */
const loadAirship = () => (require('./airship') as typeof Airship).airshipPush;

export const push: Push = AIRSHIP_CONFIG.APP_KEY ? loadAirship() : recordedPush;
