import type { PushMessage } from '../recorder/contract';

type Listeners = { onMessage: (message: PushMessage) => void; onStatusChanged: () => void };

const ADDRESS = '/_simulator/push/stream';

/**
 * Connected only while the page is in view, since a browser opens six connections to one address.
 * What is sent meanwhile waits at the service, as for a phone that is switched off.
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
