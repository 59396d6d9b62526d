import { CombinedGraphQLErrors } from '@apollo/client';
import type { ApolloClient } from '@apollo/client';

import type { AppDispatch } from '@/core/store/access';
import { updateConnectionStatus } from '@/core/store/slices/connection/slice';
import { createApolloClient } from '@/data/clients/createApolloClient';
import { HealthDocument } from '@/data/clients/documents/gateway.generated';
import { network } from '@/platform/network';

let client: ApolloClient | undefined;
let newestProbe = 0;

/** The gateway decides: a phone with a network may still not reach it. An answer with errors is one. */
async function isGatewayInReach(): Promise<boolean> {
  client ??= createApolloClient();
  try {
    const { error } = await client.query({
      query: HealthDocument,
      // Shared with a probe still on its way, a new one would bring back the old answer.
      context: { queryDeduplication: false },
    });
    return !error || CombinedGraphQLErrors.is(error);
  } catch {
    return false;
  }
}

/** Probes overlap when the network comes and goes; only the newest one knows how it is now. */
export async function probeConnection(dispatch: AppDispatch): Promise<void> {
  newestProbe += 1;
  const probe = newestProbe;
  const isConnected = await isGatewayInReach();
  if (probe !== newestProbe) return;

  console.debug('Connected:', isConnected);
  dispatch(updateConnectionStatus(isConnected));
}

/** Watches for the life of the app. The saved state brings an old answer back: probe again after it. */
export function connectionStateListener(dispatch: AppDispatch): void {
  network.onChange(() => void probeConnection(dispatch));
}
