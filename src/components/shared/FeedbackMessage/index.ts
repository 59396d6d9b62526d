export type { FeedbackRecord } from './feedback';
export { FeedbackMessage } from './FeedbackMessage';
export { FeedbackStateProvider, useFeedbackState } from './FeedbackState';
export { WithFeedback } from './WithFeedback';
