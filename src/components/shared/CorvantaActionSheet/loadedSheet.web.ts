import { lazy } from 'react';

/** Browsers load the animation code separately. */
export const OpenedSheet = lazy(async () => ({
  default: (await import('@/components/shared/motion')).OpenedSheet,
}));
