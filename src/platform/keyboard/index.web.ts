/** A browser's keyboard belongs to the focused field, which keeps the focus. */
export const closeKeyboard = () => {};

/** Browsers keep the focused field visible by themselves. */
export { Fragment as AboveKeyboard, Fragment as KeyboardProvider } from 'react';
