import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
  type ReactNode,
} from 'react';

import { useIsCovered } from '@/core/navigation/visibility';

import type { FeedbackRecord } from './feedback';
import { FeedbackMessage } from './FeedbackMessage';
import { getReader, leaveUntold, receiveUntold } from './untold';

type FeedbackState = {
  feedback: FeedbackRecord | null;
  setFeedback: (feedback: FeedbackRecord | null) => void;
};

const silence: FeedbackState = { feedback: null, setFeedback: () => {} };

const FeedbackContext = createContext(silence);

export const useFeedbackState = () => useContext(FeedbackContext);

/**
 * Shows a toast over its children, which set it with `useFeedbackState`. The toast waits while
 * another screen covers this one. If this one is gone, the visible screen shows it.
 */
export function FeedbackStateProvider({ children }: { children: ReactNode }) {
  // A screen can have a second one inside. Messages from other screens need only one of them.
  const isOutermost = useContext(FeedbackContext) === silence;
  const isCovered = useIsCovered();
  // Not whether it is drawn: what is inside may have a message before it is.
  const isGone = useRef(false);
  const [reader] = useState(getReader);
  const [feedback, setFeedback] = useState<FeedbackRecord | null>(null);
  // Once it has appeared it runs its time, even if another screen covers it then.
  const [shown, setShown] = useState<FeedbackRecord | null>(null);
  if (shown !== feedback && !isCovered) setShown(feedback);

  const tell = useCallback(
    (record: FeedbackRecord | null) => {
      if (!isGone.current) setFeedback(record);
      else if (record) leaveUntold(record, reader);
    },
    [reader],
  );
  const state = useMemo(() => ({ feedback, setFeedback: tell }), [feedback, tell]);

  const leaveUnseen = useEffectEvent(() => {
    if (feedback && feedback !== shown) leaveUntold(feedback, reader);
  });
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      leaveUnseen();
    };
  }, []);

  useEffect(
    () => (isOutermost && !isCovered ? receiveUntold(setFeedback) : undefined),
    [isOutermost, isCovered],
  );

  return (
    <FeedbackContext value={state}>
      {children}
      {shown && (
        <FeedbackMessage
          text={shown.message}
          isError={shown.isError}
          onPressHyperLink={shown.onPressHyperLink}
          link={shown.link}
          onAnimationEnded={() => setFeedback(null)}
        />
      )}
    </FeedbackContext>
  );
}
