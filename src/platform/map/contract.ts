import type { ComponentType, ReactNode } from 'react';

export type StillMapProps = {
  latitude: number;
  longitude: number;
  /** Metres above the ground. Sets the zoom on iPhones. */
  altitude?: number;
  /** Anchored at its bottom edge. */
  pin: ReactNode;
  pinHeight: number;
};

/** A static map that fills its container. Undefined if there is no map service. */
export type StillMapOfPlatform = ComponentType<StillMapProps> | undefined;
