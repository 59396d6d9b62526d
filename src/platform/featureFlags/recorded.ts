import { atMost } from '../atMost';
import { readOutside, record } from '../recorder';
import type { CreateFeatureFlagClient, FlagListener } from './contract';

const LONGEST_LOOK_MS = 500;

export const createRecordedClient: CreateFeatureFlagClient = () => {
  const listeners = new Map<string, Set<FlagListener>>();
  let flags: Record<string, boolean> = {};
  let isConfigured = false;

  /** The app isn't told when the scenario changes, so each read updates all screens. */
  async function readFlags() {
    const former = flags;
    ({ flags } = await readOutside());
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
      // The real client answers from its cache, so a missing network must not cause a delay here
      // either.
      if (isConfigured) await atMost(LONGEST_LOOK_MS, readFlags()).catch(() => undefined);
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
