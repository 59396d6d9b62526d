import { COGNITO_CONFIG } from '@/config/identity';
import { openUserPool } from '@/platform/identityPool';
import type { PoolUser, UserPool } from '@/platform/identityPool';

import { openSessionNotes } from './sessionNotes';

let userAgent = '';

/** Sent with each of the pool's requests. */
export function setIdentityUserAgent(text: string): void {
  userAgent = text;
}

/** Belongs to the current session. After a sign-out, older user objects can't change anything. */
export const getUserPool = (notes = openSessionNotes()): UserPool =>
  openUserPool({
    userPoolId: COGNITO_CONFIG.USER_POOL_ID,
    clientId: COGNITO_CONFIG.CLIENT_ID,
    endpoint: COGNITO_CONFIG.ENDPOINT,
    userAgent,
    notes,
  });

export const getCognitoUser = (name: string, pool: UserPool): PoolUser => pool.getUser(name);
