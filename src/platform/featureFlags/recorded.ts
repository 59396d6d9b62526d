import { readPhone, record } from '../recorder';
import type { CreateFeatureFlagClient, FlagListener } from './contract';

export const createRecordedClient: CreateFeatureFlagClient = () => {
  const listeners = new Map<string, Set<FlagListener>>();
  let flags: Record<string, boolean> = {};
  let isConfigured = false;

  /** Nothing tells the app that the scenario changed, so each look tells the screens of all flags. */
  async function readFlags() {
    const former = flags;
    ({ flags } = await readPhone());
    for (const [key, changed] of listeners) {
      if (former[key] !== flags[key]) changed.forEach(listener => listener());
    }
  }

  return {
    configure: async (_mobileKey, context) => {
      record('featureFlags', 'configure', context);
      await readFlags();
      isConfigured = true;
    },
    identify: async context => {
      record('featureFlags', 'identify', context);
      if (isConfigured) await readFlags();
    },
    boolVariation: async (key, defaultValue) => {
      if (isConfigured) await readFlags();
      const value = flags[key] ?? defaultValue;
      record('featureFlags', key, { value });
      return value;
    },
    registerFeatureFlagListener: (key, listener) => {
      listeners.set(key, (listeners.get(key) ?? new Set()).add(listener));
    },
    unregisterFeatureFlagListener: (key, listener) => {
      listeners.get(key)?.delete(listener);
    },
  };
};
