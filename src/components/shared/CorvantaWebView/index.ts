export { CorvantaWebView, type CorvantaWebViewProps } from './CorvantaWebView';
export { WithAuthHeaders } from './WithAuthHeaders';
