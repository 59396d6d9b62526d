/*
 * Turns the browser's two connection events into one `isLost` flag, and hands back a function that
 * removes both listeners.
 */
import type { Network } from './contract';

const CHANGES = ['online', 'offline'];

export const network: Network = {
  onChange: listener => {
    const tell = ({ type }: Event) => listener(type === 'offline');
    for (const change of CHANGES) window.addEventListener(change, tell);
    return () => {
      for (const change of CHANGES) window.removeEventListener(change, tell);
    };
  },
};
