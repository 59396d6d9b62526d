/** Browsers keep the focused field visible by themselves. */
export { Fragment as AboveKeyboard, Fragment as KeyboardProvider } from 'react';
