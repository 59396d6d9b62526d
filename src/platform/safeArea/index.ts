/** Measures which edges of the phone a screen touches. */
export { SafeAreaProvider as ScreenSafeArea } from 'react-native-safe-area-context';
