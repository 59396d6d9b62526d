import { apolloClient, fromCustomerIdentity } from '@/data/clients';
import { CustomerSubscriptionsDocument } from '@/data/customer/documents/customerIdentity.generated';
import type { ProfileSubscription } from '@/data/customer/state';

/** Throws if the service can't tell, which isn't the same as having no passes. */
export async function loadPasses(): Promise<ProfileSubscription[]> {
  const { data, error } = await apolloClient.query({
    query: CustomerSubscriptionsDocument,
    variables: { subscriptionType: 'CURRENT' },
    ...fromCustomerIdentity,
  });
  const passes = data?.customer?.profile?.subscriptions;
  if (!passes && error) throw error;
  return passes ?? [];
}
