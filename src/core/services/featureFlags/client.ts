import { LAUNCHDARKLY_CONFIG } from '@/config/services';
import { getState } from '@/core/store/access';
import { getShortAppVersion } from '@/data/clients/identity';
import { sha256 } from '@/platform/digest';
import { createFeatureFlagClient } from '@/platform/featureFlags';
import type { FeatureFlagClient, FlagContext } from '@/platform/featureFlags/contract';
import { getPublicAddress } from '@/platform/publicAddress';

import { logError } from '../logError';
import { onReturnToApp } from '../onReturn';
import { isTimeout, requestTimeout } from './requestTimeout';

let userKey: string | undefined;
let client: FeatureFlagClient | undefined;
let setUp: Promise<void> | undefined;

async function getUserKey(): Promise<string> {
  userKey ??= await sha256(await getPublicAddress());
  return userKey;
}

async function getContext(): Promise<FlagContext> {
  const { locale } = getState().locale;
  return {
    kind: 'multi',
    user: { key: await getUserKey(), anonymous: true },
    app: {
      key: 'mobile-app',
      environment: LAUNCHDARKLY_CONFIG.ENVIRONMENT,
      locale,
      version: await getShortAppVersion(),
    },
  };
}

const configure = async (created: FeatureFlagClient) =>
  created.configure(LAUNCHDARKLY_CONFIG.MOBILE_SDK_KEY, await getContext());

/** Lasts as long as it takes, since open screens and a new market wait for it too. */
function beginSetUp(created: FeatureFlagClient): Promise<void> {
  const end = () => {
    setUp = Promise.resolve();
  };
  const configured = configure(created);
  // If it succeeds late, the following calls still benefit.
  configured.then(end, () => undefined);
  requestTimeout(() => configured)().catch((error: unknown) => {
    // After a time-out the next call tries again. After a refusal all flags stay off until the next
    // start.
    if (isTimeout(error)) setUp = undefined;
    else end();
  });
  return configured;
}

/** Its connection can die unnoticed while the traveller is away, so a return asks anew. */
function createClient(): FeatureFlagClient {
  onReturnToApp(() => void updateLaunchDarklyContext());
  return createFeatureFlagClient();
}

/** The first call sets up the client, and the others wait for it. Whoever can't wait sets a limit. */
export async function getLaunchDarklyClient(): Promise<FeatureFlagClient> {
  client ??= createClient();
  setUp ??= beginSetUp(client);
  await setUp;
  return client;
}

/** Flags can depend on the market. When offline, those of the previous market stay. */
export async function updateLaunchDarklyContext(): Promise<void> {
  try {
    const current = await getLaunchDarklyClient();
    await current.identify(await getContext());
  } catch (error) {
    logError('updateLaunchDarklyContext', error);
  }
}
