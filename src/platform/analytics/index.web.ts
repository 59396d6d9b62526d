export { recordedAnalytics as analytics } from './recorded';
