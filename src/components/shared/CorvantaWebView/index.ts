export { CorvantaWebView, type CorvantaWebViewProps } from './CorvantaWebView';
export { useVisit } from './useVisit';
export { WithAuthHeaders } from './WithAuthHeaders';
