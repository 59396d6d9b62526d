import type { KeyboardEvent } from 'react';

/** Makes the space bar press controls that aren't buttons. Otherwise it would scroll the page. */
export const pressBySpace = (press?: () => void) => ({
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== ' ') return;
    event.preventDefault();
    press?.();
  },
});
