import { AppState } from 'react-native';

import { network } from '@/platform/network';

/** Calls back when the traveller returns to the app. */
export function onReturnToApp(listener: () => void): () => void {
  const appState = AppState.addEventListener('change', state => {
    if (state === 'active') listener();
  });
  return () => appState.remove();
}

/** Calls back when the network or the traveller returns, since what has failed may work now. */
export function onReturn(listener: () => void): () => void {
  const stopFollowing = [network.onChange(listener), onReturnToApp(listener)];
  return () => stopFollowing.forEach(stop => stop());
}
