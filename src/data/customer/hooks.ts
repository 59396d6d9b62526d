import { useLazyQuery, useQuery } from '@apollo/client/react';
import { useCallback } from 'react';

import { fromCustomerIdentity } from '@/data/clients';

import { CustomerDocument } from './documents/customerIdentity.generated';
import type { CustomerQuery, CustomerQueryVariables } from './documents/customerIdentity.generated';

/** A caller's own context replaces this one completely. */
export const useCustomerQuery = (
  options?: useQuery.Options<CustomerQuery, CustomerQueryVariables>,
) => useQuery(CustomerDocument, { ...fromCustomerIdentity, ...options });

type CustomerRequest = useLazyQuery.ExecOptions<CustomerQueryVariables>;

export function useCustomerLazyQuery(
  options?: useLazyQuery.Options<CustomerQuery, CustomerQueryVariables>,
) {
  const [ask, result] = useLazyQuery(CustomerDocument, options);
  const askCustomerIdentity = useCallback(
    (request?: CustomerRequest) => ask({ ...fromCustomerIdentity, ...request }),
    [ask],
  );
  return [askCustomerIdentity, result] as const;
}
