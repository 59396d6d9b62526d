import { apolloClient, fromCustomerIdentity, makeSure } from '@/data/clients';
import { readCustomer } from '@/data/customer/refetchCustomer';

import { CreateIdentityLoyaltyAccountDocument } from './documents/customerIdentity.generated';
import { isMember } from './rules/isMember';

/** Makes the signed-in customer a member. Fails for those who are one already. */
export async function joinClub(): Promise<void> {
  await makeSure(
    () =>
      apolloClient.mutate({
        mutation: CreateIdentityLoyaltyAccountDocument,
        ...fromCustomerIdentity,
      }),
    async () => isMember((await readCustomer()).profile?.loyalty),
  );
}
