import { lazy } from 'react';

/** A browser fetches what moves a sheet apart from the app. */
export const OpenedSheet = lazy(async () => ({
  default: (await import('@/components/shared/motion')).OpenedSheet,
}));
