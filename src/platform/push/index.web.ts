import { showBanner } from './banner';
import type { Push } from './contract';
import { openPushLink, recordedPush, tellStatusChanged } from './recorded';
import { followPushService } from './stream';

/** The browser stands in for the phone too: it shows what arrives, and the app learns of a press. */
export const push: Push = {
  ...recordedPush,
  start: settings => {
    recordedPush.start(settings);
    followPushService({
      onMessage: message => showBanner(message, () => openPushLink(message.link)),
      onStatusChanged: tellStatusChanged,
    });
  },
};
