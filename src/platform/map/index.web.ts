import type { StillMapOfPlatform } from './contract';

/** The browser build serves development: it needs no map service. */
export const StillMap: StillMapOfPlatform = undefined;
