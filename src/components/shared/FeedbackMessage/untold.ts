import { getWords } from '@/components/shared/HyperLinkText/pieces';

import type { FeedbackRecord } from './feedback';

type Tell = (record: FeedbackRecord) => void;

/** Shows messages on the visible screen. */
let tellVisibly: Tell | undefined;

/** The last message that came while no screen was there to show it. */
let untold: FeedbackRecord | undefined;

/** Leaves a message for the visible screen. Its links would only work on its own screen. */
export function leaveUntold({ message, isError, isOnlyForScreen }: FeedbackRecord): void {
  if (isOnlyForScreen) return;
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
