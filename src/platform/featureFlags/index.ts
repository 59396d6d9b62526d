import { LAUNCHDARKLY_CONFIG } from '@/config/services';

import type { CreateFeatureFlagClient } from './contract';
import type * as LaunchDarkly from './launchDarkly';
import { createRecordedClient } from './recorded';

/** Loaded only if there is a key. Without one its native code may be missing. */
const loadLaunchDarkly = () =>
  (require('./launchDarkly') as typeof LaunchDarkly).createLaunchDarklyClient;

export const createFeatureFlagClient: CreateFeatureFlagClient = LAUNCHDARKLY_CONFIG.MOBILE_SDK_KEY
  ? loadLaunchDarkly()
  : createRecordedClient;
