import type { StillMapOfPlatform } from './contract';

/** The browser build is for development and has no map service. */
export const StillMap: StillMapOfPlatform = undefined;
