import { Platform } from 'react-native';

/** What this phone is, as its system reports it. */
export const profile = {
  isIOS: Platform.OS === 'ios',
  isAndroid: Platform.OS === 'android',
  isIPad: Platform.OS === 'ios' && Platform.isPad,
  version: Platform.Version,
};
