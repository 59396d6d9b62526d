import type { PushMessage } from '../recorder/contract';

type Listeners = { onMessage: (message: PushMessage) => void; onStatusChanged: () => void };

const ADDRESS = '/_simulator/push/stream';

/**
 * Connected only while the page is visible, since browsers open at most six connections to one
 * address. Notifications sent meanwhile are delivered later, as for a phone that was off.
 */
export function followPushService({ onMessage, onStatusChanged }: Listeners): void {
  let stream: EventSource | undefined;
  const followWhileVisible = () => {
    stream?.close();
    if (document.hidden) return;
    stream = new EventSource(ADDRESS);
    stream.addEventListener('message', ({ data }: MessageEvent<string>) =>
      onMessage(JSON.parse(data) as PushMessage),
    );
    stream.addEventListener('status', onStatusChanged);
  };
  followWhileVisible();
  document.addEventListener('visibilitychange', followWhileVisible);
}
