import type { ComponentType, ReactNode } from 'react';

export interface Splash {
  /** Keeps the picture that the system shows while the app loads. */
  keep: () => void;
  hide: () => void;
}

/** Draws the app behind the splash, so that the first screen is complete when the splash goes. */
export type BehindSplash = ComponentType<{ picture: ReactNode; children: ReactNode }>;
