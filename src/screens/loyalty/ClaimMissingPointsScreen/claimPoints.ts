import { getErrorMessage } from '@/core/services/logError';
import { getState } from '@/core/store/access';
import {
  apolloClient,
  fromCustomerIdentity,
  isOffline,
  makeSure,
  UnknownOutcome,
} from '@/data/clients';
import { ClaimIdentityMissingPointsDocument } from '@/screens/loyalty/documents/customerIdentity.generated';
import { readStatement } from '@/screens/loyalty/readStatement';

async function sendClaim(bookingReference: string): Promise<boolean> {
  const { data } = await apolloClient.mutate({
    mutation: ClaimIdentityMissingPointsDocument,
    variables: { bookingReference, ticketReference: null },
    ...fromCustomerIdentity,
  });
  return data?.claimIdentityMissingPoints?.success === true;
}

/**
 * Journeys that were credited long ago are in the statement too, so only a pending or a new entry
 * proves a claim.
 */
async function makeClaim(bookingReference: string): Promise<boolean> {
  const customerId = getState().user.account?.customerId ?? '';
  const readEntries = async () =>
    (await readStatement(customerId)).filter(
      entry => entry.bookingReference === bookingReference.toUpperCase(),
    );

  const credited = (await readEntries()).filter(entry => !entry.isPending).length;
  const isPendingOrNew = async () => (await readEntries()).length > credited;
  const isAccepted = await makeSure(() => sendClaim(bookingReference), isPendingOrNew);
  // After a lost answer the service refuses the next claim, because it has accepted the first.
  return isAccepted !== false || isPendingOrNew();
}

export type ClaimOutcome = 'claimed' | 'refused' | 'unknown' | 'offline';

export async function claimPoints(bookingReference: string): Promise<ClaimOutcome> {
  try {
    return (await makeClaim(bookingReference)) ? 'claimed' : 'refused';
  } catch (error) {
    console.debug('The points could not be claimed', getErrorMessage(error));
    if (error instanceof UnknownOutcome) return 'unknown';
    return isOffline(error) ? 'offline' : 'refused';
  }
}
