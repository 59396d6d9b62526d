import { useEffect, useRef } from 'react';

import { useAppSelector } from '@/core/store/hooks';

/**
 * Calls back on each sign-in and sign-out while the screen is open, but not for the initial state.
 */
export function useAccountChanged(callback: (isSignedIn: boolean) => void): void {
  const isSignedIn = useAppSelector(state => Boolean(state.user.account));
  const former = useRef(isSignedIn);

  useEffect(() => {
    if (former.current === isSignedIn) return;
    former.current = isSignedIn;
    callback(isSignedIn);
  }, [isSignedIn, callback]);
}
