import { getRandomValues } from 'expo-crypto';

/** Phones have no source of random numbers of their own, and the pool client looks for one when it loads. */
if (!globalThis.crypto?.getRandomValues) {
  Object.defineProperty(globalThis, 'crypto', {
    value: { getRandomValues },
    configurable: true,
  });
}
