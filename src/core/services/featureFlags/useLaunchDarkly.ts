import { useEffect, useState } from 'react';

import { logError } from '../logError';
import { getLaunchDarklyClient } from './client';
import { getLaunchDarklyFeatureFlagValue } from './flags';
import type { FeatureFlag } from './flags';

/** Calls back whenever the flag changes. Returns a function that stops it. */
function watchFlag(key: FeatureFlag, onChange: () => void): () => void {
  let isWatching = true;
  let stop = () => {
    isWatching = false;
  };
  getLaunchDarklyClient()
    .then(client => {
      if (!isWatching) return;
      client.registerFeatureFlagListener(key, onChange);
      stop = () => client.unregisterFeatureFlagListener(key, onChange);
    })
    .catch((error: unknown) => logError('Could not register feature flag listener', error, key));
  return () => stop();
}

/** The current value of a flag, kept up to date; false until it is known. */
export default function useLaunchDarkly(key: FeatureFlag): { data: boolean; loading: boolean } {
  const [data, setData] = useState(false);
  const [loading, setLoading] = useState(false);

  useEffect(() => {
    async function lookUp() {
      setLoading(true);
      setData(await getLaunchDarklyFeatureFlagValue(key));
      setLoading(false);
    }
    void lookUp();
    return watchFlag(key, () => void lookUp());
  }, [key]);

  return { data, loading };
}
