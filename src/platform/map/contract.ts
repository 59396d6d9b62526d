import type { ComponentType, ReactNode } from 'react';

export type StillMapProps = {
  latitude: number;
  longitude: number;
  /** Metres above the ground, from where an iPhone looks at the place. */
  altitude?: number;
  /** Its foot stands on the place. */
  pin: ReactNode;
};

/** A map that fills its container and doesn't move; undefined where there is none to show. */
export type StillMapOfPlatform = ComponentType<StillMapProps> | undefined;
