/** Browsers keep the focused field in view themselves. */
export { Fragment as KeyboardProvider } from 'react';
