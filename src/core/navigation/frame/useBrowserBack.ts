import type { BackPress } from './backPress';

/** Phones handle their own back button and gesture. */
export const useBrowserBack = (_backPress: BackPress, _goBack: () => void) => undefined;
