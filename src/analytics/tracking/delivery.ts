type Sending = () => void;

const MAX_WAITING = 50;
const waiting: Sending[] = [];

const wait = (send: Sending) => {
  if (waiting.length < MAX_WAITING) waiting.push(send);
};

/** Holds messages until tag management has started, since the first screens report earlier. */
export let deliver: (send: Sending) => void = wait;

export function openDelivery(): void {
  deliver = send => send();
  waiting.splice(0).forEach(deliver);
}

export function closeDelivery(): void {
  deliver = () => undefined;
  waiting.length = 0;
}
