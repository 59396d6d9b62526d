/** Follows the keyboard, so that scrolling pages can keep the focused field in view. */
export { KeyboardProvider } from 'react-native-keyboard-controller';
