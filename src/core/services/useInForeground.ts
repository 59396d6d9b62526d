import { useEffect } from 'react';

import { useAppState } from '@/core/services/useAppState';

/**
 * Reads the phone's settings when the screen opens and each time the traveller comes back to the
 * app, maybe from changing them. `read` must stay the same function.
 */
export function useInForeground(read: () => Promise<void>): void {
  const appState = useAppState();
  useEffect(() => {
    if (appState === 'active') void read();
  }, [appState, read]);
}
