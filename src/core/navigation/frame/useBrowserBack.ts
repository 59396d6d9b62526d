import type { BackPress } from './backPress';

/** A phone's own back button and gesture need no help. */
export const useBrowserBack = (_backPress: BackPress, _goBack: () => void) => undefined;
