import { ApolloClient, ApolloLink, HttpLink, InMemoryCache } from '@apollo/client';
import { ServerError } from '@apollo/client/errors';
import { SetContextLink } from '@apollo/client/link/context';
import type { DocumentNode } from 'graphql';
import { tap, throwError, timeout } from 'rxjs';

import { CUSTOMER_IDENTITY_URL, GATEWAY_URL } from '@/config/services';

import { getUserAgent } from './identity';
import { createIdentityLink } from './identityLink';

const TIMEOUT_MS = 8000;

const CUSTOMER_IDENTITY = 'customer-identity';

/** The options of a request for the signed-in customer. */
export const fromCustomerIdentity = { context: { clientName: CUSTOMER_IDENTITY } };

declare module '@apollo/client' {
  namespace ApolloClient {
    namespace DeclareDefaultOptions {
      interface Query {
        errorPolicy: 'all';
      }
      interface WatchQuery {
        errorPolicy: 'all';
      }
    }
  }
}

/** Sends documents as they are written, without type names that nobody asked for. */
class PlainCache extends InMemoryCache {
  override transformDocument(document: DocumentNode): DocumentNode {
    return document;
  }
}

/** Stands first in a chain, so that all that follows shares the one time limit. */
const createTimeoutLink = () =>
  new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      timeout({
        first: TIMEOUT_MS,
        with: () => throwError(() => new Error(`No answer within ${TIMEOUT_MS} ms`)),
      }),
    ),
  );

const createUserAgentLink = () =>
  new SetContextLink(async ({ headers }) => ({
    headers: { ...headers, 'User-Agent': await getUserAgent() },
  }));

/** With one of its content types a refused request comes back as a result, not as a failure. */
const createRefusalLink = () =>
  new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      tap(() => {
        // On phones the answer is of a class of its own, not a `Response`.
        const response: Response | undefined = operation.getContext().response;
        if (response?.status === 401) {
          throw new ServerError('The service asks for another token', { response, bodyText: '' });
        }
      }),
    ),
  );

const createTransport = (uri: string) =>
  ApolloLink.from([createRefusalLink(), new HttpLink({ uri })]);

const createCustomerIdentityLink = () =>
  ApolloLink.from([
    createTimeoutLink(),
    createIdentityLink(),
    createTransport(CUSTOMER_IDENTITY_URL),
  ]);

const createGatewayLink = () =>
  ApolloLink.from([createTimeoutLink(), createUserAgentLink(), createTransport(GATEWAY_URL)]);

/** Requests name their service in their context; the gateway serves all that name none. */
const createRouter = () =>
  ApolloLink.split(
    operation => operation.getContext().clientName === CUSTOMER_IDENTITY,
    createCustomerIdentityLink(),
    createGatewayLink(),
  );

const asAnswered = { fetchPolicy: 'no-cache', errorPolicy: 'all' } as const;

/** Without type names the cache can't match fragments, and would hand back an empty record. */
const pastTheCache = { fetchPolicy: 'no-cache' } as const;

export const createApolloClient = () =>
  new ApolloClient({
    link: createRouter(),
    cache: new PlainCache(),
    defaultOptions: { query: asAnswered, watchQuery: asAnswered, mutate: pastTheCache },
    // Equal requests of two customers are not equal, and the client can't tell who asks.
    queryDeduplication: false,
    // Its hook has room for one client, and the app has several.
    devtools: { enabled: false },
  });
