import type { Feedback } from './feedback';

export type FeedbackMessageProps = Omit<Feedback, 'message'> & {
  text?: string | null;
  onAnimationEnded?: () => void;
};

export function FeedbackMessage(_props: FeedbackMessageProps) {
  return null;
}
