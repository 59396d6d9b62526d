import { initialWindowMetrics } from 'react-native-safe-area-context';

/** Measures which edges of the phone a screen touches. */
export { SafeAreaProvider as ScreenSafeArea } from 'react-native-safe-area-context';

/** When the app started. Undefined if it isn't known, as in tests. */
export const getStatusBarHeight = (): number | undefined => initialWindowMetrics?.insets.top;
