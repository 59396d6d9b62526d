import { Keyboard } from 'react-native';

import { isKeyboardOnScreen } from './onScreen';

/** Whoever has a keyboard of their own keeps the focus, and can go on typing. */
export const closeKeyboard = () => {
  if (isKeyboardOnScreen) Keyboard.dismiss();
};

/** Browsers keep the focused field visible by themselves. */
export { Fragment as AboveKeyboard, Fragment as KeyboardProvider } from 'react';
