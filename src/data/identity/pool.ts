import { COGNITO_CONFIG } from '@/config/identity';
import { openUserPool } from '@/platform/identityPool';
import type { PoolUser, UserPool } from '@/platform/identityPool';

import { openSessionNotes } from './sessionNotes';

/** Belongs to the current session. After a sign-out, older user objects can't change anything. */
export const getUserPool = (notes = openSessionNotes()): UserPool =>
  openUserPool({
    userPoolId: COGNITO_CONFIG.USER_POOL_ID,
    clientId: COGNITO_CONFIG.CLIENT_ID,
    endpoint: COGNITO_CONFIG.ENDPOINT,
    notes,
  });

export const getCognitoUser = (name: string, pool: UserPool): PoolUser => pool.getUser(name);
