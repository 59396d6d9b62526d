export { CorvantaWebView, type CorvantaWebViewProps } from './CorvantaWebView';
