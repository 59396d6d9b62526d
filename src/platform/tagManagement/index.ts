import { HAS_TEALIUM } from '@/config/services';

import type { TagManagement } from './contract';
import { recordedTags } from './recorded';
import type * as Tealium from './tealium';

/** Loaded only if it is switched on. Otherwise its native code may be missing. */
const loadTealium = () => (require('./tealium') as typeof Tealium).tealiumTags;

export const tagManagement: TagManagement = HAS_TEALIUM ? loadTealium() : recordedTags;
