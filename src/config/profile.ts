import { Platform } from 'react-native';

/** What this phone is, as its system reports it. */
export const profile = {
  isIOS: Platform.OS === 'ios',
  isAndroid: Platform.OS === 'android',
  version: Platform.Version,
};
