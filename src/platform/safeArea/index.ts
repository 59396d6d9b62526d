/** Finds out which of the phone's edges a screen touches. */
export { SafeAreaProvider as ScreenSafeArea } from 'react-native-safe-area-context';
