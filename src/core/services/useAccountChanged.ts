import { useEffect, useRef } from 'react';

import { useAppSelector } from '@/core/store/hooks';

/**
 * Calls back on each sign-in and sign-out while the screen is open, but not for the initial state.
 * Somebody can also sign in while another customer is signed in.
 */
export function useAccountChanged(callback: (isSignedIn: boolean) => void): void {
  const customerId = useAppSelector(state => state.user.account?.customerId);
  const former = useRef(customerId);

  useEffect(() => {
    if (former.current === customerId) return;
    former.current = customerId;
    callback(customerId !== undefined);
  }, [customerId, callback]);
}
