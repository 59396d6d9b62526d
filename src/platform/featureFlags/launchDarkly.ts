import { AutoEnvAttributes, ReactNativeLDClient } from '@launchdarkly/react-native-client-sdk';

import type { CreateFeatureFlagClient } from './contract';

export const createLaunchDarklyClient: CreateFeatureFlagClient = () => {
  /** One for all tries, as each would go on asking for itself. */
  let created: ReactNativeLDClient | undefined;
  /** Only once it knows the flags. */
  let client: ReactNativeLDClient | undefined;

  return {
    configure: async (mobileKey, context) => {
      created ??= new ReactNativeLDClient(mobileKey, AutoEnvAttributes.Disabled);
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
