import { ApolloLink } from '@apollo/client';
import { ServerError } from '@apollo/client/errors';
import { SetContextLink } from '@apollo/client/link/context';
import { RetryLink } from '@apollo/client/link/retry';

import { getUserToken, refreshSessionFromKeystore } from '@/data/identity';
import { sessionEpoch } from '@/data/identity/sessionEpoch';

import { getUserAgent } from './identity';
import { isTokenRefused } from './makeSure';

type AuthHeaders = { authorization: string; 'User-Agent': string };

/** Without a token, signs the customer in again if the phone has the password. */
async function generateAuthHeaders(token?: string): Promise<AuthHeaders> {
  const accessToken = token ?? (await refreshSessionFromKeystore())?.accessToken;
  return {
    authorization: accessToken ? `Bearer ${accessToken}` : '',
    'User-Agent': await getUserAgent(),
  };
}

/** The error that the service would return, without asking it. */
const notSignedIn = () =>
  new ServerError('Nobody is signed in', {
    response: new Response(null, { status: 401 }),
    bodyText: '',
  });

/**
 * Returns the headers only for the session that the request was made in, so that nobody signs
 * another customer's request.
 */
async function signFor(epoch: number, token?: string): Promise<AuthHeaders> {
  const headers = await generateAuthHeaders(token);
  if (!headers.authorization || epoch !== sessionEpoch) throw notSignedIn();
  return headers;
}

/** Retries only if the token was refused, and only with a different one. */
async function handleRetry(error: unknown, operation: ApolloLink.Operation): Promise<boolean> {
  if (!isTokenRefused(error)) return false;
  try {
    const headers = await signFor(operation.getContext().epoch);
    // The link that sets the headers comes before this one, and doesn't run again.
    operation.setContext(({ headers: former }) => ({ headers: { ...former, ...headers } }));
    // Whoever has read that a change failed must not have it made afterwards.
    return !operation.getContext().isOver;
  } catch {
    return false;
  }
}

/** The links that authenticate requests for the signed-in customer. */
export const createIdentityLink = (): ApolloLink =>
  ApolloLink.from([
    new SetContextLink(async ({ headers }) => {
      const epoch = sessionEpoch;
      return { epoch, headers: { ...headers, ...(await signFor(epoch, await getUserToken())) } };
    }),
    new RetryLink({
      delay: { initial: 300, max: 8000, jitter: false },
      attempts: { max: 3, retryIf: handleRetry },
    }),
  ]);
