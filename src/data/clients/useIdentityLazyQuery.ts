/*
 * Wraps Apollo's lazy query so that its trigger sends requests in the identity context, with the
 * options of the single request spread last.
 */
import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useLazyQuery } from '@apollo/client/react';
import { useCallback } from 'react';

import { fromCustomerIdentity } from './createApolloClient';

/** Asks the customer's service. A request's own context replaces this one completely. */
export function useIdentityLazyQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options?: useLazyQuery.Options<Data, Variables>,
) {
  const [ask, result] = useLazyQuery(document, options);
  // Stays the same function as long as `ask` does, so effects depending on it don't run again.
  const askIdentity = useCallback(
    (request?: useLazyQuery.ExecOptions<Variables>) =>
      ask({ ...fromCustomerIdentity, ...request } as useLazyQuery.ExecOptions<Variables>),
    [ask],
  );
  return [askIdentity, result] as const;
}
