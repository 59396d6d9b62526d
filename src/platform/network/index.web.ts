import type { Network } from './contract';

const CHANGES = ['online', 'offline'];

export const network: Network = {
  onChange: listener => {
    for (const change of CHANGES) window.addEventListener(change, listener);
    return () => {
      for (const change of CHANGES) window.removeEventListener(change, listener);
    };
  },
};
