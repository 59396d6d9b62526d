/*
 * Keeps the system's splash until `hide` is called, and logs a refusal instead of throwing.
 */
import { hide, preventAutoHideAsync } from 'expo-splash-screen';

import type { Splash } from './contract';

export const splash: Splash = {
  keep: () => {
    preventAutoHideAsync().catch((error: unknown) => console.log('The splash was gone', error));
  },
  hide,
};
