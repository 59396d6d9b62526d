import { useCallback, useState } from 'react';

import type { UserCredentials } from '@/data/identity';

import { signIn } from './signIn';

/** After a success it goes on loading: the screen is about to close. */
export function useLogin() {
  const [isLoading, setIsLoading] = useState(false);

  const handleLogin = useCallback(async (credentials: UserCredentials) => {
    setIsLoading(true);
    try {
      await signIn(credentials);
    } catch (error) {
      setIsLoading(false);
      throw error;
    }
  }, []);

  return [isLoading, handleLogin] as const;
}
