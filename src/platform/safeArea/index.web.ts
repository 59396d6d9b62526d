/**
 * In a browser the package assumes that every screen fills the window. This uses the insets that
 * the frame passes down instead.
 */
export { View as ScreenSafeArea } from 'react-native';
