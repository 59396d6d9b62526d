import type { ComponentType } from 'react';

import type * as Page from './StatesPage';

/**
 * The page that draws every component in every state, at `?gallery=shared` or `?gallery=legacy`.
 * The setting is read right here, so that a bundle built without it leaves the whole page out.
 */
export function getStatesPage(): ComponentType | undefined {
  if (BUILD_SETTINGS.ENABLE_REBRAND_SCREEN === 'true') {
    const page = require('./StatesPage') as typeof Page;
    return page.findStatesPage();
  }
  return undefined;
}
