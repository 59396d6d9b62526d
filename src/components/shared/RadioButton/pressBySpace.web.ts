import type { KeyboardEvent } from 'react';

/** Browsers choose a radio button with the space bar, which else would scroll the page. */
export const pressBySpace = (press: () => void) => ({
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== ' ') return;
    event.preventDefault();
    press();
  },
});
