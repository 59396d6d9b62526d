import { CombinedGraphQLErrors } from '@apollo/client';
import type { ApolloClient } from '@apollo/client';

import type { AppDispatch } from '@/core/store/access';
import { updateConnectionStatus } from '@/core/store/slices/connection/slice';
import { createApolloClient } from '@/data/clients/createApolloClient';
import { HealthDocument } from '@/data/clients/documents/gateway.generated';

import { onReturn } from './onReturn';

let client: ApolloClient | undefined;
let newestProbe = 0;

/** A request that fails this fast may work the next time. */
const AT_ONCE_MS = 2000;

/**
 * Asks the gateway itself, since a phone with a network may still not reach it. Any response
 * counts, even an error.
 */
async function isGatewayInReach(): Promise<boolean> {
  client ??= createApolloClient();
  try {
    const { error } = await client.query({ query: HealthDocument });
    return !error || CombinedGraphQLErrors.is(error);
  } catch {
    return false;
  }
}

/** Checks overlap when the connection comes and goes. Only the newest one counts. */
export async function probeConnection(dispatch: AppDispatch): Promise<void> {
  newestProbe += 1;
  const probe = newestProbe;
  const askedAt = Date.now();
  let isConnected = await isGatewayInReach();
  // An iPhone's first request after a pause can fail at once although there is a network.
  const mayWorkNow = !isConnected && Date.now() - askedAt < AT_ONCE_MS;
  if (mayWorkNow && probe === newestProbe) isConnected = await isGatewayInReach();
  if (probe !== newestProbe) return;

  console.debug('Connected:', isConnected);
  dispatch(updateConnectionStatus(isConnected));
}

/**
 * Runs for the life of the app. A check can fail although the network doesn't change, so the
 * traveller's return repeats it. Restoring the saved state brings back an old value, so check again
 * after it.
 */
export function connectionStateListener(dispatch: AppDispatch): void {
  onReturn(() => void probeConnection(dispatch));
}
