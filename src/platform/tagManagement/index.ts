import { HAS_TEALIUM } from '@/config/services';

import type { TagManagement } from './contract';
import type * as Tealium from './tealium';
import { recordedTags } from './recorded';

/** Loaded only when it is switched on: otherwise its native half may be missing. */
const loadTealium = () => (require('./tealium') as typeof Tealium).tealiumTags;

export const tagManagement: TagManagement = HAS_TEALIUM ? loadTealium() : recordedTags;
