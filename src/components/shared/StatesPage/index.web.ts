import { lazy } from 'react';
import type { ComponentType } from 'react';

import type { KitName } from './specimens';

const isKitName = (name: string | null): name is KitName => name === 'shared' || name === 'legacy';

/**
 * Shows every component in every state, at `?gallery=shared` or `?gallery=legacy`. It is a separate
 * file that the app itself never loads. The setting must be read right here, so that builds without
 * it leave the file out.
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
