import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import type { ReactNode } from 'react';

import { useIsCovered } from '@/core/navigation/visibility';
import { useAppSelector } from '@/core/store/hooks';

import type { FeedbackRecord } from './feedback';
import { FeedbackMessage } from './FeedbackMessage';
import { isForSomebodyElse, leaveUntold, receiveUntold } from './untold';
import type { Told } from './untold';

type FeedbackState = {
  feedback: FeedbackRecord | null;
  setFeedbackState: (feedback: FeedbackRecord | null) => void;
};

const silence: FeedbackState = { feedback: null, setFeedbackState: () => {} };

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
  const customerId = useAppSelector(({ user }) => user.account?.customerId);
  const [feedback, setFeedback] = useState<Told | null>(null);
  if (feedback && isForSomebodyElse(feedback)) setFeedback(null);
  // Once it has appeared it runs its time, even if another screen covers it then.
  const [shown, setShown] = useState<Told | null>(null);
  if (shown !== feedback && !isCovered) setShown(feedback);

  // While the screen was covered, another message may have come, which still waits.
  const endShown = () => {
    setShown(null);
    setFeedback(current => (current === shown ? null : current));
  };

  // The screen can go before a message is drawn that came at the same moment.
  const newest = useRef(feedback);
  useEffect(() => {
    newest.current = feedback;
  });

  // Whatever was pressed keeps the function that it was drawn with, and so the customer.
  const tell = useCallback(
    (record: FeedbackRecord | null) => {
      const told = record && { ...record, customerId };
      if (told && isForSomebodyElse(told)) return;
      newest.current = told;
      if (!isGone.current) setFeedback(told);
      else if (told) leaveUntold(told);
    },
    [customerId],
  );
  const state = useMemo(() => ({ feedback, setFeedbackState: tell }), [feedback, tell]);

  const leaveUnseen = useEffectEvent(() => {
    if (newest.current && newest.current !== shown) leaveUntold(newest.current);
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
          onAnimationEnded={endShown}
        />
      )}
    </FeedbackContext>
  );
}
