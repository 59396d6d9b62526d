import { useEffect, useState } from 'react';

import { logError } from '../logError';
import { getLaunchDarklyClient } from './client';
import { getLaunchDarklyFeatureFlagValue } from './flags';
import type { FeatureFlag } from './flags';

/** Calls back whenever the flag changes. Returns a function that stops it. */
function watchFlag(key: FeatureFlag, onWatching: () => void, onChange: () => void): () => void {
  let isWatching = true;
  let stop = () => {
    isWatching = false;
  };
  getLaunchDarklyClient()
    .then(client => {
      if (!isWatching) return;
      client.registerFeatureFlagListener(key, onChange);
      stop = () => client.unregisterFeatureFlagListener(key, onChange);
      onWatching();
    })
    .catch((error: unknown) => logError('Could not register feature flag listener', error, key));
  return () => stop();
}

/** The current value of a flag, kept up to date; false until it is known. */
export default function useLaunchDarkly(key: FeatureFlag): { data: boolean; loading: boolean } {
  const [data, setData] = useState(false);
  const [loading, setLoading] = useState(false);

  useEffect(() => {
    let hasLooked = false;
    async function lookUp() {
      setLoading(true);
      setData(await getLaunchDarklyFeatureFlagValue(key));
      setLoading(false);
      hasLooked = true;
    }
    /** If the set-up was slow, the first look has given up by now. */
    function lookAgain() {
      if (hasLooked) void lookUp();
    }
    void lookUp();
    return watchFlag(key, lookAgain, () => void lookUp());
  }, [key]);

  return { data, loading };
}
