import { getWords } from '@/components/shared/HyperLinkText/pieces';
import { getState } from '@/core/store/access';

import type { FeedbackRecord } from './feedback';

/** A message about something that this customer did. Missing if it was a guest. */
export type Told = FeedbackRecord & { customerId?: string };

type Tell = (message: Told) => void;

/** Shows messages on the visible screen. */
let tellVisibly: Tell | undefined;

/** The last message that came while no screen was there to show it. */
let untold: Told | undefined;

/** If another customer has signed in since, she would take the message for her own. */
export function isForSomebodyElse({ customerId }: Told): boolean {
  const { account } = getState().user;
  return Boolean(customerId && account && account.customerId !== customerId);
}

/** Leaves a message for the visible screen. Its links would only work on its own screen. */
export function leaveUntold({ message, isError, isOnlyForScreen, customerId }: Told): void {
  if (isOnlyForScreen) return;
  const left = { message: getWords(message ?? ''), isError, customerId };
  if (tellVisibly) tellVisibly(left);
  else untold = left;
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
