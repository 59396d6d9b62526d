/*
 * Binds the generated customer documents to Apollo's hooks and the identity context. The query
 * hooks ask on rendering, unless their options prevent it, and take the context among the hook's
 * options. The lazy ones leave it to `useIdentityLazyQuery`, which adds it when the trigger is
 * called.
 */
import { useQuery } from '@apollo/client/react';
import type { useLazyQuery } from '@apollo/client/react';

import { fromCustomerIdentity } from '@/data/clients';
import { useIdentityLazyQuery } from '@/data/clients/useIdentityLazyQuery';

import {
  CustomerDigitalCardDocument,
  CustomerDocument,
  CustomerSavedCardsDocument,
  CustomerSubscriptionsDocument,
} from './documents/customerIdentity.generated';
import type {
  CustomerDigitalCardQuery,
  CustomerDigitalCardQueryVariables,
  CustomerQuery,
  CustomerQueryVariables,
  CustomerSavedCardsQuery,
  CustomerSavedCardsQueryVariables,
  CustomerSubscriptionsQuery,
  CustomerSubscriptionsQueryVariables,
} from './documents/customerIdentity.generated';

/** A caller's own context replaces this one completely. */
export const useCustomerQuery = (
  options?: useQuery.Options<CustomerQuery, CustomerQueryVariables>,
) => useQuery(CustomerDocument, { ...fromCustomerIdentity, ...options });

/**
 * Nothing is asked until the trigger is called, and a different context belongs in that call.
 */
export const useCustomerLazyQuery = (
  options?: useLazyQuery.Options<CustomerQuery, CustomerQueryVariables>,
) => useIdentityLazyQuery(CustomerDocument, options);

/**
 * Options without a context of their own, such as `skip`, leave the identity context in place.
 */
export const useCustomerDigitalCardQuery = (
  options?: useQuery.Options<CustomerDigitalCardQuery, CustomerDigitalCardQueryVariables>,
) => useQuery(CustomerDigitalCardDocument, { ...fromCustomerIdentity, ...options });

/**
 * Returns the pair of trigger and result, while the query hooks here return the result alone.
 */
export const useCustomerSavedCardsLazyQuery = (
  options?: useLazyQuery.Options<CustomerSavedCardsQuery, CustomerSavedCardsQueryVariables>,
) => useIdentityLazyQuery(CustomerSavedCardsDocument, options);

export const useCustomerSubscriptionsQuery = (
  options?: useQuery.Options<CustomerSubscriptionsQuery, CustomerSubscriptionsQueryVariables>,
) => useQuery(CustomerSubscriptionsDocument, { ...fromCustomerIdentity, ...options });
