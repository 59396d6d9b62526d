import type { Foreground } from './contract';

export const foreground: Foreground = {
  isLeft: () => document.hidden,
  onLeave: listener => {
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) listener();
    });
    // Not every browser reports a closing page as hidden.
    window.addEventListener('pagehide', listener);
  },
};
