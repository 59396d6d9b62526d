import type { KeyboardEvent } from 'react';

/** For controls other than buttons: without this the space bar would scroll the page. */
export const pressBySpace = (press: () => void) => ({
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== ' ') return;
    event.preventDefault();
    press();
  },
});
