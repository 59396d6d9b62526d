import type { WorldDescription } from '../../tools';
import type { WorldChange } from '../../world';
import type { SettingsChannel } from '../shared';

export type { WorldDescription };

const name: SettingsChannel = 'simulator';
const channel = new BroadcastChannel(name);

/** Changes the simulator's settings. The result arrives through the stream. */
export async function ask(tool: string, content: object = {}): Promise<void> {
  const answer = await fetch(`/_simulator/${tool}`, {
    method: 'POST',
    body: JSON.stringify(content),
  });
  if (!answer.ok) throw new Error(await answer.text());
}

export const changeWorld = (change: WorldChange) => void ask('world', change);

/** Long enough for the app to notice that it was left. */
const SHORTEST_ABSENCE_MS = 200;

/** The traveller leaves the app and comes back, so it reads anew what has changed meanwhile. */
async function whileAway(change: () => unknown): Promise<void> {
  channel.postMessage({ isInBackground: true });
  try {
    await change();
    await new Promise(resolve => setTimeout(resolve, SHORTEST_ABSENCE_MS));
  } finally {
    channel.postMessage({ isInBackground: false });
  }
}

/** Changes the phone's permissions or the feature flags. */
export const changePhone = (phone: WorldChange['phone']) =>
  void whileAway(() => ask('world', { phone }));

export const playScenario = (scenario: string) => void whileAway(() => ask('world', { scenario }));

export const letGo = (number: number) => void ask('world/letGo', { number });

export const sendNotification = (message: string, audience: string) =>
  void ask('push/send', { message, audience });

let toldClock: number | undefined;

/** Passes clock and network settings on to the app, also in other tabs. */
export function tellApps({ offline, clockOffset }: WorldDescription): void {
  const tell = () => channel.postMessage({ offline, clockOffset });
  const hasTimePassed = toldClock !== undefined && toldClock !== clockOffset;
  toldClock = clockOffset;
  if (hasTimePassed) void whileAway(tell);
  else tell();
}
