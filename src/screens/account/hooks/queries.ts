import { useQuery } from '@apollo/client/react';

import { fromCustomerIdentity } from '@/data/clients';
import { CustomerSubscriptionsDocument } from '@/screens/account/documents/customerIdentity.generated';
import type {
  CustomerSubscriptionsQuery,
  CustomerSubscriptionsQueryVariables,
} from '@/screens/account/documents/customerIdentity.generated';

/** A caller's own context replaces this one completely. */
export const useCustomerSubscriptionsQuery = (
  options?: useQuery.Options<CustomerSubscriptionsQuery, CustomerSubscriptionsQueryVariables>,
) => useQuery(CustomerSubscriptionsDocument, { ...fromCustomerIdentity, ...options });
