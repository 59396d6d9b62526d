/*
 * Tells a component whether a pass can be added to the wallet, and gives it the function that adds
 * it. An effect asks the native manager once there is a link, and the answer is combined with the
 * link and the platform on return. Both kinds of failure are logged, but only a failed attempt to
 * add is shown to the user.
 */
import { useEffect, useState } from 'react';

import { ANALYTICS_EVENT, sendDataLayer } from '@/analytics';
import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { isAndroid } from '@/config/device';
import { openUrl } from '@/core/services/links';
import { logError, SENTRY_PASSBOOK } from '@/core/services/logError';
import { i18n } from '@/localisation';
import { useDoubleTap } from '@/platform/useDoubleTap';
import { PassbookManager } from '@/platform/wallet';

/** `available` is undefined until the phone has responded. */
type Passbook = readonly [
  available: boolean | undefined,
  adding: boolean,
  add: () => Promise<void>,
];

/** Android phones open the pass as a link, so there is nothing to ask. */
export function usePassbook(link: string | null): Passbook {
  // Without a manager no answer will come, so this starts as false: undefined would look like an
  // endless wait.
  const [canAddPasses, setCanAddPasses] = useState(PassbookManager ? undefined : false);
  const [adding, setAdding] = useState(false);
  const isDoubleTap = useDoubleTap();
  const { setFeedbackState } = useFeedbackState();

  useEffect(() => {
    if (!link) return;
    PassbookManager?.passbookAvailability()
      .then(setCanAddPasses)
      .catch((error: unknown) => {
        setCanAddPasses(false);
        logError('Error checking passbook availability', error, SENTRY_PASSBOOK);
      });
  }, [link]);

  const add = async () => {
    // Checked before anything else, so a repeated tap sends no second event.
    if (!link || isDoubleTap(link)) return;
    setAdding(true);
    void sendDataLayer({
      event: ANALYTICS_EVENT.APPLE_PASSBOOK,
      status: 'Add pass - attempt to display native UI',
    });
    try {
      // The function is called without its object, so the manager's `add` can't rely on `this`.
      await (PassbookManager?.add ?? openUrl)(link);
    } catch (error) {
      logError('Error adding pass to wallet', error, SENTRY_PASSBOOK);
      setFeedbackState({ isError: true, message: i18n.t('error.passbook.title') });
    } finally {
      setAdding(false);
    }
  };

  // Without a link this is false, even while the check is still running.
  return [link ? isAndroid || canAddPasses : false, adding, add];
}
