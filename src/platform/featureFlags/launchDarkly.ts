import { AutoEnvAttributes, ReactNativeLDClient } from '@launchdarkly/react-native-client-sdk';

import type { CreateFeatureFlagClient } from './contract';

export const createLaunchDarklyClient: CreateFeatureFlagClient = () => {
  /** A single client for all attempts, since each client would keep sending requests. */
  let created: ReactNativeLDClient | undefined;
  /** Set only after the flags have been loaded. */
  let client: ReactNativeLDClient | undefined;

  return {
    configure: async (mobileKey, context) => {
      // Otherwise a question that is open when the traveller leaves the app would never end.
      const options = { runInBackground: true };
      created ??= new ReactNativeLDClient(mobileKey, AutoEnvAttributes.Disabled, options);
      // Callers have their own time limit. If this finishes later, the next calls benefit.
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
