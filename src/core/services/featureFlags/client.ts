import { LAUNCHDARKLY_CONFIG } from '@/config/services';
import { getState } from '@/core/store/access';
import { getShortAppVersion } from '@/data/clients/identity';
import { sha256 } from '@/platform/digest';
import { createFeatureFlagClient } from '@/platform/featureFlags';
import type { FeatureFlagClient, FlagContext } from '@/platform/featureFlags/contract';
import { getPublicAddress } from '@/platform/publicAddress';

import { logError } from '../logError';

let userKey: string | undefined;
let client: FeatureFlagClient | undefined;
let configuration: Promise<void> | undefined;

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

/** The first call sets the client up, and all wait for it. After a failure every flag is off until the next start. */
export async function getLaunchDarklyClient(): Promise<FeatureFlagClient> {
  if (!client) {
    client = createFeatureFlagClient();
    configuration = configure(client).finally(() => {
      configuration = undefined;
    });
  }
  await configuration;
  return client;
}

/** A flag can depend on the market. Offline the former market's flags stay. */
export async function updateLaunchDarklyContext(): Promise<void> {
  try {
    const current = await getLaunchDarklyClient();
    await current.identify(await getContext());
  } catch (error) {
    logError('updateLaunchDarklyContext', error);
  }
}
