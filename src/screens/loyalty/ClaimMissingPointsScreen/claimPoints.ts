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

/**
 * How many entries each claimed journey had before its first claim. Only a new one proves a claim,
 * since journeys that were credited long ago are in the statement too.
 */
const entriesBefore = new Map<string, number>();

async function sendClaim(bookingReference: string): Promise<boolean> {
  const { data } = await apolloClient.mutate({
    mutation: ClaimIdentityMissingPointsDocument,
    variables: { bookingReference, ticketReference: null },
    ...fromCustomerIdentity,
  });
  return data?.claimIdentityMissingPoints?.success === true;
}

async function makeClaim(bookingReference: string): Promise<boolean> {
  const customerId = getState().user.account?.customerId ?? '';
  const reference = bookingReference.toUpperCase();
  const claim = `${customerId} ${reference}`;
  const countEntries = async () =>
    (await readStatement(customerId)).filter(entry => entry.bookingReference === reference).length;

  const before = entriesBefore.get(claim) ?? (await countEntries());
  entriesBefore.set(claim, before);
  const hasNewEntry = async () => (await countEntries()) > before;
  const isAccepted = await makeSure(() => sendClaim(bookingReference), hasNewEntry);
  // After a lost answer the service refuses the next claim, because it has accepted the first.
  if (isAccepted === false && !(await hasNewEntry())) return false;
  entriesBefore.delete(claim);
  return true;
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
