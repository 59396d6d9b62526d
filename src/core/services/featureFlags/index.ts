export { getLaunchDarklyClient, updateLaunchDarklyContext } from './client';
export { getLaunchDarklyFeatureFlagValue, LaunchDarklyFeatureFlagKeysEnum } from './flags';
export type { FeatureFlag } from './flags';
export { requestTimeout } from './requestTimeout';
export { default as useLaunchDarkly } from './useLaunchDarkly';
