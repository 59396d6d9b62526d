import { CombinedGraphQLErrors } from '@apollo/client/errors';

import { getState } from '@/core/store/access';
import { isCognitoError, isNetworkFailure } from '@/data/identity/errors';
import type { TranslationKey } from '@/localisation';

import { ApiError } from './apiClient';

/** There was no answer, and the service can't be asked what holds. The change may be made or not. */
export class UnknownOutcome extends Error {
  override name = 'UnknownOutcome';
}

const isRefusal = (error: unknown): boolean =>
  CombinedGraphQLErrors.is(error) ||
  (error instanceof ApiError && error.response !== undefined && error.response.status < 500) ||
  (isCognitoError(error) && !isNetworkFailure(error));

const isConnected = () => getState().connectionState.isConnected;

/** The service hasn't refused anything: the phone has no connection to it. */
export const isOffline = (error: unknown): boolean => !isRefusal(error) && !isConnected();

export function explainFailure(error: unknown, otherwise: TranslationKey): TranslationKey {
  if (error instanceof UnknownOutcome) return 'common.feedback.outcomeUnknown';
  return isOffline(error) ? 'common.offline.msg' : otherwise;
}

/**
 * From then on a refusal may only mean that an earlier try was successful. Others are believed, since
 * some questions are sign-ins, and the pool locks an account after a few failed ones.
 */
let wasLeftWithoutAnswer = false;

/**
 * Makes a change that may succeed without an answer, as in a tunnel. It only fails if the service
 * says that it wasn't made. Resolves to undefined if the answer was lost.
 */
export async function makeSure<Answer>(
  change: () => Promise<Answer>,
  isMade: () => Promise<boolean>,
): Promise<Answer | undefined> {
  const wasConnected = isConnected();
  try {
    return await change();
  } catch (error) {
    if (isRefusal(error) && !wasLeftWithoutAnswer) throw error;
    wasLeftWithoutAnswer = true;
    const holds = await isMade().catch(() => {
      // Without a network from the start, nothing has left the phone.
      throw wasConnected ? new UnknownOutcome() : error;
    });
    if (!holds) throw error;
    return undefined;
  }
}
