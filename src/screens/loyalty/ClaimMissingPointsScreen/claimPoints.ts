/*
 * Sends a claim for the points of a booking and turns its result, or the error it ends with, into
 * one `ClaimOutcome`. `makeSure` is given both the claim and a look into the member's statement,
 * which can show the points as pending when the claim itself brought no yes.
 */
import { getErrorMessage } from '@/core/services/logError';
import { getState } from '@/core/store/access';
import {
  apolloClient,
  fromCustomerIdentity,
  isAnswer,
  isOffline,
  makeSure,
  Refusal,
  UnknownOutcome,
} from '@/data/clients';
import { ClaimIdentityMissingPointsDocument } from '@/screens/loyalty/documents/customerIdentity.generated';
import { readStatement } from '@/screens/loyalty/readStatement';

/**
 * Resolves only to true. An answer without `success`, even an empty one, is thrown as a `Refusal`.
 */
async function sendClaim(bookingReference: string): Promise<true> {
  const { data } = await apolloClient.mutate({
    mutation: ClaimIdentityMissingPointsDocument,
    variables: { bookingReference, ticketReference: null },
    ...fromCustomerIdentity,
  });
  if (!data?.claimIdentityMissingPoints?.success) throw new Refusal();
  return true;
}

/**
 * Capitals are used only for this comparison: `pst001` finds the entry `PST001`.
 */
async function arePointsPending(bookingReference: string, customerId: string): Promise<boolean> {
  const reference = bookingReference.toUpperCase();
  const entries = await readStatement(customerId);
  return entries.some(entry => entry.isPending && entry.bookingReference === reference);
}

/** `pending`: the service didn't say yes, but the points are in the statement, perhaps since before. */
export type ClaimOutcome = 'claimed' | 'pending' | 'refused' | 'failed' | 'unknown' | 'offline';

export async function claimPoints(bookingReference: string): Promise<ClaimOutcome> {
  // Read before the claim is sent, so the statement looked up later is that of the member who
  // claimed.
  const customerId = getState().user.account?.customerId ?? '';
  try {
    const isClaimed = await makeSure(
      () => sendClaim(bookingReference),
      () => arePointsPending(bookingReference, customerId),
    );
    return isClaimed ? 'claimed' : 'pending';
  } catch (error) {
    console.debug('The points could not be claimed', getErrorMessage(error));
    if (error instanceof UnknownOutcome) return 'unknown';
    if (isAnswer(error)) return 'refused';
    return isOffline(error) ? 'offline' : 'failed';
  }
}
