/*
 * Describes the browser as if it were a phone. Values in the page's query come first.
 */
import { APP_VERSION } from '@/config/services';

import { readPhone } from '../recorder';
import type { Device } from './contract';

const asked = new URLSearchParams(window.location.search);

export const device: Device = {
  getRegion: async () => {
    // An empty `region=` counts as missing because of `||`. The recorder is asked only if the
    // query names no region.
    const region: string | undefined =
      asked.get('region') ||
      (await readPhone()).region ||
      new Intl.Locale(navigator.language).region;
    if (!region) throw new Error('The browser names no region');
    return region;
  },
  getLanguage: () => asked.get('language') || navigator.language,
  setTextLanguage: tag => {
    document.documentElement.lang = tag;
  },
  getAppVersion: async () => APP_VERSION,
};
