export type { FeedbackRecord } from './feedback';
export { FeedbackMessage, type FeedbackMessageProps } from './FeedbackMessage';
export { FeedbackStateProvider, useFeedbackState } from './FeedbackState';
export { WithFeedback, type WithFeedbackProps } from './WithFeedback';
