import { CombinedGraphQLErrors } from '@apollo/client/errors';

import { isCognitoError, isNetworkFailure } from '@/data/identity/errors';
import type { TranslationKey } from '@/localisation';

import { ApiError } from './apiClient';

/** There was no answer, and the service can't be asked what holds. The change may be made or not. */
export class UnknownOutcome extends Error {
  override name = 'UnknownOutcome';
}

export const explainFailure = (error: unknown, otherwise: TranslationKey): TranslationKey =>
  error instanceof UnknownOutcome ? 'common.feedback.outcomeUnknown' : otherwise;

const isRefusal = (error: unknown): boolean =>
  CombinedGraphQLErrors.is(error) ||
  (error instanceof ApiError && error.response !== undefined && error.response.status < 500) ||
  (isCognitoError(error) && !isNetworkFailure(error));

/** From then on a refusal may only mean that an earlier try was successful. */
let wasLeftWithoutAnswer = false;

/**
 * Makes a change that may succeed without an answer, as in a tunnel. It only fails if the service
 * says that it wasn't made. Resolves to undefined if the answer was lost.
 */
export async function makeSure<Answer>(
  change: () => Promise<Answer>,
  isMade: () => Promise<boolean>,
): Promise<Answer | undefined> {
  try {
    return await change();
  } catch (error) {
    if (isRefusal(error) && !wasLeftWithoutAnswer) throw error;
    wasLeftWithoutAnswer = true;
    const holds = await isMade().catch(() => {
      throw new UnknownOutcome();
    });
    if (!holds) throw error;
    return undefined;
  }
}
