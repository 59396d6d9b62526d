import { AutoEnvAttributes, ReactNativeLDClient } from '@launchdarkly/react-native-client-sdk';

import type { CreateFeatureFlagClient } from './contract';

export const createLaunchDarklyClient: CreateFeatureFlagClient = () => {
  let client: ReactNativeLDClient | undefined;

  return {
    configure: async (mobileKey, context) => {
      const created = new ReactNativeLDClient(mobileKey, AutoEnvAttributes.Disabled);
      await created.identify(context);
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
