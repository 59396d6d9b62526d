// Adds to a framed page what a phone's web view would add, before any of the page's scripts run.
import type { FrameMessage } from '@/platform/webView/simulatedPage';

/** The app's address. Messages aren't sent anywhere else. */
declare const app: string;

/** Whether this is an iPhone's page with Apple Pay. */
declare const enableApplePay: boolean;

const tell = (message: FrameMessage) => window.parent.postMessage(message, app);

const ReactNativeWebView = { postMessage: (message: string) => tell({ message }) };

Object.assign(
  window,
  enableApplePay ? { webkit: { messageHandlers: { ReactNativeWebView } } } : { ReactNativeWebView },
);

/** The app decides which addresses its web view opens. */
document.addEventListener('click', event => {
  const link = event.target instanceof Element && event.target.closest('a');
  if (!link) return;
  event.preventDefault();
  tell({ link: link.href });
});
