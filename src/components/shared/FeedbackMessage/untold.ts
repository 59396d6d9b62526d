import { getWords } from '@/components/shared/HyperLinkText/pieces';
import { getState } from '@/core/store/access';

import type { FeedbackRecord } from './feedback';

type Tell = (record: FeedbackRecord) => void;

/** Shows messages on the visible screen. */
let tellVisibly: Tell | undefined;

/** The last message that came while no screen was there to show it. */
let untold: FeedbackRecord | undefined;

/** The id of the signed-in customer. */
export const getReader = () => getState().user.account?.customerId;

/**
 * Leaves a message for the visible screen. Its links would only work on its own screen. If another
 * customer has signed in since, she would take the message for her own.
 */
export function leaveUntold(
  { message, isError, isOnlyForScreen }: FeedbackRecord,
  reader: string | undefined,
): void {
  const current = getReader();
  if (isOnlyForScreen || (reader && current && reader !== current)) return;
  const record = { message: getWords(message ?? ''), isError };
  if (tellVisibly) tellVisibly(record);
  else untold = record;
}

/** Called by the visible screen. Returns a function that ends it. */
export function receiveUntold(tell: Tell): () => void {
  tellVisibly = tell;
  if (untold) tell(untold);
  untold = undefined;
  return () => {
    if (tellVisibly === tell) tellVisibly = undefined;
  };
}
