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

async function sendClaim(bookingReference: string): Promise<void> {
  const { data } = await apolloClient.mutate({
    mutation: ClaimIdentityMissingPointsDocument,
    variables: { bookingReference, ticketReference: null },
    ...fromCustomerIdentity,
  });
  if (!data?.claimIdentityMissingPoints?.success) throw new Refusal();
}

/**
 * Journeys that were credited long ago are in the statement too, so only a pending or a new entry
 * proves a claim.
 */
async function makeClaim(bookingReference: string): Promise<void> {
  const customerId = getState().user.account?.customerId ?? '';
  const readEntries = async () =>
    (await readStatement(customerId)).filter(
      entry => entry.bookingReference === bookingReference.toUpperCase(),
    );

  const credited = (await readEntries()).filter(entry => !entry.isPending).length;
  await makeSure(
    () => sendClaim(bookingReference),
    async () => (await readEntries()).length > credited,
  );
}

export type ClaimOutcome = 'claimed' | 'refused' | 'failed' | 'unknown' | 'offline';

export async function claimPoints(bookingReference: string): Promise<ClaimOutcome> {
  try {
    await makeClaim(bookingReference);
    return 'claimed';
  } catch (error) {
    console.debug('The points could not be claimed', getErrorMessage(error));
    if (error instanceof UnknownOutcome) return 'unknown';
    // To the claim: errors in an answer without the statement aren't passed on.
    if (isAnswer(error)) return 'refused';
    return isOffline(error) ? 'offline' : 'failed';
  }
}
