import { AppState } from 'react-native';

import { network } from '@/platform/network';

/** Calls back when the network or the traveller returns, since what has failed may work now. */
export function onReturn(listener: () => void): () => void {
  const stopFollowing = network.onChange(listener);
  const appState = AppState.addEventListener('change', state => {
    if (state === 'active') listener();
  });
  return () => {
    stopFollowing();
    appState.remove();
  };
}
