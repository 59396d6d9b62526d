import { getRandomValues } from 'expo-crypto';

/**
 * Phones have no built-in random number generator, and the pool's client looks for one when it
 * loads.
 */
if (!globalThis.crypto?.getRandomValues) {
  Object.defineProperty(globalThis, 'crypto', {
    value: { getRandomValues },
    configurable: true,
  });
}
