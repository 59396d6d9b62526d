/**
 * The browser's provider takes every screen for the whole window. What the frame around it has left
 * of the edges holds instead.
 */
export { View as ScreenSafeArea } from 'react-native';
