import { HAS_TEALIUM } from '@/config/services';

import type { TagManagement } from './contract';
import { recordedTags } from './recorded';
import type * as Tealium from './tealium';

/** Loaded only when it is switched on: otherwise its native half may be missing. */
const loadTealium = () => (require('./tealium') as typeof Tealium).tealiumTags;

export const tagManagement: TagManagement = HAS_TEALIUM ? loadTealium() : recordedTags;
