import { ApolloClient, ApolloLink, HttpLink, InMemoryCache } from '@apollo/client';
import { ServerError } from '@apollo/client/errors';
import { SetContextLink } from '@apollo/client/link/context';
import type { DocumentNode } from 'graphql';
import { finalize, map, tap, throwError, timeout } from 'rxjs';

import { CUSTOMER_IDENTITY_URL, GATEWAY_URL } from '@/config/services';

import { getUserAgent } from './identity';
import { createIdentityLink } from './identityLink';
import { putInOrder } from './putInOrder';

const TIMEOUT_MS = 8000;

const CUSTOMER_IDENTITY = 'customer-identity';

/** The context for requests of the signed-in customer. */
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

/** Sends documents unchanged, without adding `__typename`. */
class PlainCache extends InMemoryCache {
  override transformDocument(document: DocumentNode): DocumentNode {
    return document;
  }
}

/**
 * Must be first in a chain, so that everything after it shares the time limit. A request that is over
 * says so, since a silent sign-in may end later and would send it again.
 */
const createTimeoutLink = () =>
  new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      timeout({
        first: TIMEOUT_MS,
        with: () => throwError(() => new Error(`No answer within ${TIMEOUT_MS} ms`)),
      }),
      finalize(() => operation.setContext({ isOver: true })),
    ),
  );

const createUserAgentLink = () =>
  new SetContextLink(async ({ headers }) => ({
    headers: { ...headers, 'User-Agent': await getUserAgent() },
  }));

/** With one of these content types a refusal arrives as a result instead of an error. */
const createRefusalLink = () =>
  new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      tap(() => {
        // On phones the response isn't an instance of `Response`.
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

const createOrderLink = () =>
  new ApolloLink((operation, forward) =>
    forward(operation).pipe(map(answer => putInOrder(answer))),
  );

/** A request's context names its service. Without a name it goes to the gateway. */
const createRouter = () =>
  ApolloLink.split(
    operation => operation.getContext().clientName === CUSTOMER_IDENTITY,
    createCustomerIdentityLink(),
    createGatewayLink(),
  );

const asAnswered = { fetchPolicy: 'no-cache', errorPolicy: 'all' } as const;

/** Without type names the cache can't match fragments and would return empty records. */
const pastTheCache = { fetchPolicy: 'no-cache' } as const;

export const createApolloClient = () =>
  new ApolloClient({
    link: createOrderLink().concat(createRouter()),
    cache: new PlainCache(),
    defaultOptions: { query: asAnswered, watchQuery: asAnswered, mutate: pastTheCache },
    // Off, since the client can't tell that equal requests come from two customers.
    queryDeduplication: false,
    // The developer tools support a single client, and the app has several.
    devtools: { enabled: false },
  });
