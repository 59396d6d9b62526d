import { useEffect, useRef } from 'react';

import { useAppSelector } from '@/core/store/hooks';

/** Calls back with each sign-in and sign-out while the screen is there, never with how it began. */
export function useAccountChanged(callback: (isSignedIn: boolean) => void): void {
  const isSignedIn = useAppSelector(state => Boolean(state.user.account));
  const former = useRef(isSignedIn);

  useEffect(() => {
    if (former.current === isSignedIn) return;
    former.current = isSignedIn;
    callback(isSignedIn);
  }, [isSignedIn, callback]);
}
