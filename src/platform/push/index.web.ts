import { showBanner } from './banner';
import type { Push } from './contract';
import { openPushLink } from './links';
import { recordedPush, tellStatusChanged } from './recorded';
import { followPushService } from './stream';

/** Shows incoming notifications itself, as a phone would, and tells the app when one is pressed. */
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
