import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';

import { getState } from '@/core/store/access';
import { isCognitoError, isNetworkFailure } from '@/data/identity/errors';
import type { TranslationKey } from '@/localisation';

import { ApiError } from './apiClient';

/** There was no answer, and the service can't be asked what holds. The change may be made or not. */
export class UnknownOutcome extends Error {
  override name = 'UnknownOutcome';
}

/**
 * The service itself says no. An error in an answer needn't mean that: a gateway also reports one when
 * it has stopped waiting for a service that then does the work.
 */
export class Refusal extends Error {
  override name = 'Refusal';
  constructor(readonly reason?: TranslationKey) {
    super('The service refused');
  }
}

/** The customer's session is over, so the service has done nothing. */
export const isTokenRefused = (error: unknown): boolean =>
  ServerError.is(error) && error.statusCode === 401;

const isPoolRefusal = (error: unknown): boolean =>
  isCognitoError(error) && !isNetworkFailure(error);

/** Something has answered, even if it was only a gateway. */
export const isAnswer = (error: unknown): boolean =>
  error instanceof Refusal ||
  CombinedGraphQLErrors.is(error) ||
  (error instanceof ApiError && error.response !== undefined && error.response.status < 500) ||
  isPoolRefusal(error);

const isConnected = () => getState().connectionState.isConnected;

/** Nothing has answered, since the phone has no connection. */
export const isOffline = (error: unknown): boolean => !isAnswer(error) && !isConnected();

export function explainFailure(error: unknown, otherwise: TranslationKey): TranslationKey {
  if (error instanceof UnknownOutcome) return 'common.feedback.outcomeUnknown';
  if (error instanceof Refusal) return error.reason ?? otherwise;
  return isOffline(error) ? 'common.offline.msg' : otherwise;
}

type PoolChange = 'registration' | 'password' | 'email';

/** Those whose last try had no answer. It may have been successful, or may still be. */
const unanswered = new Set<PoolChange | undefined>();

/**
 * Makes a change that may succeed without an answer, as in a tunnel, or with an error from a gateway.
 * It only fails if the change wasn't made, or if nobody can say. Resolves to undefined if it was made
 * without a proper answer.
 *
 * For a change at the sign-in pool the question is a sign-in, and the pool locks an account after a
 * few failed ones. So its refusals are believed, unless they may mean that the last try was successful.
 */
export async function makeSure<Answer>(
  change: () => Promise<Answer>,
  isMade: () => Promise<boolean>,
  poolChange?: PoolChange,
): Promise<Answer | undefined> {
  const wasConnected = isConnected();
  try {
    const answer = await change();
    unanswered.delete(poolChange);
    return answer;
  } catch (error) {
    if (isPoolRefusal(error) && !unanswered.has(poolChange)) throw error;
    const holds = await isMade().catch(() => {
      // A no stands, and without a network from the start nothing has left the phone.
      if (error instanceof Refusal || isTokenRefused(error) || !wasConnected) throw error;
      if (poolChange) unanswered.add(poolChange);
      throw new UnknownOutcome();
    });
    if (holds || isAnswer(error)) unanswered.delete(poolChange);
    else if (poolChange) unanswered.add(poolChange);
    if (!holds) throw error;
    return undefined;
  }
}
