import { lazy } from 'react';
import type { ComponentType } from 'react';

import type { KitName } from './specimens';

const isKitName = (name: string | null): name is KitName => name === 'shared' || name === 'legacy';

/**
 * The page that draws every component in every state, at `?gallery=shared` or `?gallery=legacy`:
 * a file of its own, so that the app never loads it. The setting is read right here, and a build
 * without it has no such file.
 */
export function getStatesPage(): ComponentType | undefined {
  if (BUILD_SETTINGS.ENABLE_REBRAND_SCREEN === 'true') {
    const address = new URLSearchParams(window.location.search);
    const kit = address.get('gallery');
    if (!isKitName(kit)) return undefined;
    return lazy(async () => {
      const { makeStatesPage } = await import('./StatesPage');
      return { default: makeStatesPage(kit, address) };
    });
  }
  return undefined;
}
