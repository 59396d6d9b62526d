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

/** The traveller leaves the app for the phone's settings and comes back, so the app reads them anew. */
export async function changePermissions(
  permissions: NonNullable<WorldChange['phone']>['permissions'],
): Promise<void> {
  channel.postMessage({ isInBackground: true });
  try {
    await ask('world', { phone: { permissions } });
  } finally {
    channel.postMessage({ isInBackground: false });
  }
}

export const playScenario = (scenario: string) => void ask('world', { scenario });

export const letGo = (number: number) => void ask('world/letGo', { number });

export const sendNotification = (message: string, audience: string) =>
  void ask('push/send', { message, audience });

/** Passes clock and network settings on to the app, also in other tabs. */
export function tellApps({ offline, clockOffset }: WorldDescription): void {
  channel.postMessage({ offline, clockOffset });
}
