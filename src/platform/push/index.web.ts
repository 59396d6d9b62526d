import { openPushLink, recordedPush } from './recorded';

/** The simulator sends a notification: `new CustomEvent('pushLink', { detail: link })`. */
window.addEventListener('pushLink', event => {
  if (event instanceof CustomEvent && typeof event.detail === 'string') openPushLink(event.detail);
});

export { recordedPush as push };
