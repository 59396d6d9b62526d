// Gives a framed page what a phone's web view adds to it, before anything of the page runs.
import type { FrameMessage } from '@/platform/webView/simulatedPage';

/** Where the app is; a page of any other address hears nothing. */
declare const app: string;

const tell = (message: FrameMessage) => window.parent.postMessage(message, app);

Object.assign(window, {
  ReactNativeWebView: { postMessage: (message: string) => tell({ message }) },
});

/** The app decides where its web view goes. */
document.addEventListener('click', event => {
  const link = event.target instanceof Element && event.target.closest('a');
  if (!link) return;
  event.preventDefault();
  tell({ link: link.href });
});
