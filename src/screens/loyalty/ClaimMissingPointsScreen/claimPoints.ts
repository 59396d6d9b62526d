import { getErrorMessage } from '@/core/services/logError';
import { apolloClient, fromCustomerIdentity } from '@/data/clients';
import { ClaimIdentityMissingPointsDocument } from '@/screens/loyalty/documents/customerIdentity.generated';

/** Resolves to whether the service has accepted the claim. */
export async function claimPoints(bookingReference: string): Promise<boolean> {
  try {
    const { data } = await apolloClient.mutate({
      mutation: ClaimIdentityMissingPointsDocument,
      variables: { bookingReference, ticketReference: null },
      ...fromCustomerIdentity,
    });
    return data?.claimIdentityMissingPoints?.success === true;
  } catch (error) {
    console.debug('The points could not be claimed', getErrorMessage(error));
    return false;
  }
}
