import { lazy } from 'react';

import type * as Loop from './PictureLoop';

/** Browsers load the animation code separately. The cast keeps the type of the items. */
export const PictureLoop = lazy(async () => ({
  default: (await import('@/components/shared/motion')).PictureLoop,
})) as unknown as typeof Loop.PictureLoop;
