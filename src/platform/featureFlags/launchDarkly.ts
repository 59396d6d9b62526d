import { AutoEnvAttributes, ReactNativeLDClient } from '@launchdarkly/react-native-client-sdk';

import type { CreateFeatureFlagClient } from './contract';

export const createLaunchDarklyClient: CreateFeatureFlagClient = () => {
  let client: ReactNativeLDClient | undefined;

  return {
    configure: async (mobileKey, context) => {
      const created = new ReactNativeLDClient(mobileKey, AutoEnvAttributes.Disabled);
      // Callers keep their own time limit; a late answer still serves the next ones.
      await created.identify(context, { noTimeout: true });
      client = created;
    },
    identify: async context => {
      await client?.identify(context);
    },
    boolVariation: async (key, defaultValue) =>
      client?.boolVariation(key, defaultValue) ?? defaultValue,
    registerFeatureFlagListener: (key, listener) => client?.on(`change:${key}`, listener),
    unregisterFeatureFlagListener: (key, listener) => client?.off(`change:${key}`, listener),
  };
};
