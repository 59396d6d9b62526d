import { createContext, useContext, useMemo, useState, type ReactNode } from 'react';

import type { FeedbackRecord } from './feedback';
import { FeedbackMessage } from './FeedbackMessage';

type FeedbackState = {
  feedback: FeedbackRecord | null;
  setFeedback: (feedback: FeedbackRecord | null) => void;
};

const FeedbackContext = createContext<FeedbackState>({ feedback: null, setFeedback: () => {} });

export const useFeedbackState = () => useContext(FeedbackContext);

/** Shows a toast over its children, which set it with `useFeedbackState`. */
export function FeedbackStateProvider({ children }: { children: ReactNode }) {
  const [feedback, setFeedback] = useState<FeedbackRecord | null>(null);
  const state = useMemo(() => ({ feedback, setFeedback }), [feedback]);

  return (
    <FeedbackContext value={state}>
      {children}
      {feedback && (
        <FeedbackMessage
          text={feedback.message}
          isError={feedback.isError}
          hasBottomTabs={feedback.hasBottomTabs}
          onPressHyperLink={feedback.onPressHyperLink}
          link={feedback.link}
          onAnimationEnded={() => setFeedback(null)}
        />
      )}
    </FeedbackContext>
  );
}
