import type { PoolUser } from '@/data/identity';

declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    VerifyEmailScreen: {
      /** Where the confirmation was sent. */
      email?: string;
      /** The new account, through which the confirmation can be sent again. */
      user?: PoolUser;
    };
  }
}
