import { lazy } from 'react';

import type * as Loop from './PictureLoop';

/** A browser fetches what moves the pictures apart from the app; its type keeps the items' own. */
export const PictureLoop = lazy(async () => ({
  default: (await import('@/components/shared/motion')).PictureLoop,
})) as unknown as typeof Loop.PictureLoop;
