import { apolloClient, fromCustomerIdentity } from '@/data/clients';

import { CreateIdentityLoyaltyAccountDocument } from './documents/customerIdentity.generated';

/** Makes the signed-in customer a member. Fails for those who are one already. */
export async function joinClub(): Promise<void> {
  await apolloClient.mutate({
    mutation: CreateIdentityLoyaltyAccountDocument,
    ...fromCustomerIdentity,
  });
}
