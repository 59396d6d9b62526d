/** Browsers keep the focused field in view themselves. */
export { Fragment as AboveKeyboard, Fragment as KeyboardProvider } from 'react';
