import { useQuery } from '@apollo/client/react';
import type { useLazyQuery } from '@apollo/client/react';

import { fromCustomerIdentity } from '@/data/clients';
import { useIdentityLazyQuery } from '@/data/clients/useIdentityLazyQuery';
import {
  CustomerSavedCardsDocument,
  CustomerSubscriptionsDocument,
} from '@/screens/account/documents/customerIdentity.generated';
import type {
  CustomerSavedCardsQuery,
  CustomerSavedCardsQueryVariables,
  CustomerSubscriptionsQuery,
  CustomerSubscriptionsQueryVariables,
} from '@/screens/account/documents/customerIdentity.generated';

export const useCustomerSavedCardsLazyQuery = (
  options?: useLazyQuery.Options<CustomerSavedCardsQuery, CustomerSavedCardsQueryVariables>,
) => useIdentityLazyQuery(CustomerSavedCardsDocument, options);

/** A caller's own context replaces this one completely. */
export const useCustomerSubscriptionsQuery = (
  options?: useQuery.Options<CustomerSubscriptionsQuery, CustomerSubscriptionsQueryVariables>,
) => useQuery(CustomerSubscriptionsDocument, { ...fromCustomerIdentity, ...options });
