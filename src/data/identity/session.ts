import { logError, toReport } from '@/core/services/logError';
import { dispatch, getState } from '@/core/store/access';
import { resetAccountBookings } from '@/data/bookings/slice';
import { updateUser } from '@/data/customer/actions';
import { crashReports } from '@/platform/crashReports';
import type { PoolUser, SessionTokens } from '@/platform/identityPool';

import { deleteUserCredentials, forgetRefused, getUserCredentials } from './credentials';
import type { UserCredentials } from './credentials';
import {
  isCognitoError,
  isNetworkFailure,
  isPasswordRefused,
  isRefusal,
  isUnathorisedError,
} from './errors';
import { getUserPool } from './pool';
import { raiseSessionEpoch, sessionEpoch } from './sessionEpoch';
import {
  endSession,
  hasNotes,
  openSessionNotes,
  prepareSession,
  syncStorage,
} from './sessionNotes';
import { signOutNote } from './signOutNote';

/** Ends the session on this phone, without telling the pool. */
export const logout = endSession;

/** Signs in without affecting the current session. Also used to check a password. */
export const authenticateUser = (name: string, password: string): Promise<SessionTokens> =>
  getUserPool().getUser(name).authenticate(password);

const isWhoseBookingsAreStored = (email: string) =>
  getState().bookingsVireo.customerEmail?.toLowerCase() === email.trim().toLowerCase();

/**
 * Removes the account's data from the app. Ends the session too, since a late answer could store the
 * bookings again.
 */
export function forgetCustomer(): void {
  logout();
  loseCustomer();
  dispatch(resetAccountBookings());
}

/**
 * Why the pool refuses an address and a password; undefined if it accepts them. Shows whether a
 * change whose answer was lost has been made. Fails if the pool can't be asked.
 */
export async function findRefusal({
  email,
  password,
}: UserCredentials): Promise<string | undefined> {
  try {
    // With storage of its own, since nobody signs in here.
    await getUserPool(prepareSession().notes).getUser(email).authenticate(password);
    return undefined;
  } catch (error) {
    if (isCognitoError(error) && isRefusal(error)) return error.code;
    throw error;
  }
}

/**
 * Signs in with a typed password. The previous customer stays signed in until the pool has accepted
 * it. Returns undefined if another sign-in or a sign-out happened meanwhile.
 */
export async function logIn({
  email,
  password,
}: UserCredentials): Promise<SessionTokens | undefined> {
  raiseSessionEpoch();
  let epoch = sessionEpoch;
  const session = prepareSession();
  try {
    const tokens = await getUserPool(session.notes).getUser(email).authenticate(password);
    if (epoch !== sessionEpoch) return undefined;
    // Or a request of the previous customer could sign them in again.
    const passwordDeleted = deleteUserCredentials();
    if (!isWhoseBookingsAreStored(email)) {
      // The app may end before their data is gone from the storage too.
      await signOutNote.write();
      if (epoch !== sessionEpoch) return undefined;
      forgetCustomer();
      epoch = sessionEpoch;
    }
    // A note that stayed behind would sign this customer out at the next start.
    await signOutNote.remove(passwordDeleted);
    if (epoch !== sessionEpoch) return undefined;
    session.begin();
    return tokens;
  } catch (error) {
    if (epoch !== sessionEpoch) return undefined;
    throw error;
  }
}

async function signInAgain(): Promise<SessionTokens | undefined> {
  const epoch = sessionEpoch;
  const notes = openSessionNotes();
  const credentials = await getUserCredentials();
  if (!credentials) return undefined;

  const pool = getUserPool(notes);
  try {
    const tokens = await pool.getUser(credentials.email).authenticate(credentials.password);
    return epoch === sessionEpoch ? tokens : undefined;
  } catch (error) {
    if (isRefusal(error)) pool.forgetSession();
    if (isPasswordRefused(error)) await forgetRefused(credentials);
    throw error;
  }
}

/** All requests that need it share one, since the pool locks an account after a few wrong passwords. */
let underWay: { epoch: number; tokens: Promise<SessionTokens | undefined> } | undefined;

/**
 * Signs in again without asking the traveller. The old session stays until the pool has responded,
 * so that nobody is signed out because of a missing network.
 */
export function refreshSessionFromKeystore(): Promise<SessionTokens | undefined> {
  if (underWay?.epoch === sessionEpoch) return underWay.tokens;
  const tokens = signInAgain().finally(() => {
    if (underWay?.tokens === tokens) underWay = undefined;
  });
  underWay = { epoch: sessionEpoch, tokens };
  return tokens;
}

const loseCustomer = () => dispatch(updateUser({ data: null }));

/** The pool has refused to renew the session. */
async function replaceRefusedSession(): Promise<SessionTokens | undefined> {
  const epoch = sessionEpoch;
  const tokens = await refreshSessionFromKeystore();
  if (tokens || epoch !== sessionEpoch) return tokens;

  crashReports.captureError(new Error('Cognito - refreshSessionFromKeystore returned no tokens'));
  logout();
  loseCustomer();
  return undefined;
}

export async function getCognitoSession(user: PoolUser): Promise<SessionTokens | undefined> {
  const epoch = sessionEpoch;
  try {
    return await user.getSession();
  } catch (error) {
    if (!isRefusal(error) || epoch !== sessionEpoch) return undefined;
    if (isUnathorisedError(error)) return replaceRefusedSession();
    crashReports.captureError(toReport(error));
    loseCustomer();
    return undefined;
  }
}

/**
 * After a cold start the session has to be loaded from the keystore. For a guest the pool's client,
 * which is large, isn't even loaded.
 */
export async function findCurrentUser(): Promise<PoolUser | undefined> {
  if (!hasNotes()) await syncStorage();
  return hasNotes() ? getUserPool().getCurrentUser() : undefined;
}

/** For the operator's pages. If there is no session, the customer is signed out of the app. */
export async function getSessionTokens(): Promise<SessionTokens | undefined> {
  const user = await findCurrentUser();
  if (user) return getCognitoSession(user);
  loseCustomer();
  return undefined;
}

/** The signed-in customer's access token. Returns undefined instead of failing. */
export async function getUserToken(): Promise<string | undefined> {
  try {
    return (await getSessionTokens())?.accessToken;
  } catch (error) {
    if (!isNetworkFailure(error)) logError('getUserToken error:', error);
    return undefined;
  }
}
