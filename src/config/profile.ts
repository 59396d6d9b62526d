import { Platform } from 'react-native';

/** This phone, as reported by its system. */
export const profile = {
  isIOS: Platform.OS === 'ios',
  isAndroid: Platform.OS === 'android',
  isIPad: Platform.OS === 'ios' && Platform.isPad,
  version: Platform.Version,
};
