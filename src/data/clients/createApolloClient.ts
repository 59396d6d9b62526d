import { ApolloClient, ApolloLink, HttpLink, InMemoryCache } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import type { DocumentNode } from 'graphql';
import { throwError, timeout } from 'rxjs';

import { GATEWAY_URL } from '@/config/services';

import { getUserAgent } from './identity';

const TIMEOUT_MS = 8000;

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

const createGatewayLink = () =>
  ApolloLink.from([createTimeoutLink(), createUserAgentLink(), new HttpLink({ uri: GATEWAY_URL })]);

const asAnswered = { fetchPolicy: 'no-cache', errorPolicy: 'all' } as const;

export const createApolloClient = () =>
  new ApolloClient({
    link: createGatewayLink(),
    cache: new PlainCache(),
    defaultOptions: { query: asAnswered, watchQuery: asAnswered },
    // Its hook has room for one client, and the app has several.
    devtools: { enabled: false },
  });
