import { nativeApplicationVersion } from 'expo-application';
import { getLocales } from 'expo-localization';

import type { Device } from './contract';

export const device: Device = {
  getRegion: async () => {
    const region = getLocales()[0]?.regionCode;
    if (!region) throw new Error('The phone names no region');
    return region;
  },
  getLanguage: () => getLocales()[0]?.languageTag ?? 'en',
  // Phones read every app in the language that is set for the whole phone.
  setTextLanguage: () => {},
  getAppVersion: async () => {
    if (!nativeApplicationVersion) throw new Error('The phone names no app version');
    return nativeApplicationVersion;
  },
};
