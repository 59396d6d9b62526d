import { atAppServer } from '@/config/appServer';

import type {
  PermissionAnswer,
  Phone,
  PhonePermission,
  PushContact,
  RecordedService,
} from './contract';

const send = (address: string, body: unknown) =>
  fetch(atAppServer(address), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
    keepalive: true,
  });

let lastSent: Promise<unknown> = Promise.resolve();

/**
 * Shows a person what an outside service would have been told. One after the other, so that the
 * recorder lists them in their order; what can't be sent is lost, like any report without a network.
 */
export function record(service: RecordedService, name: string, data: unknown = {}): void {
  const entry = { service, name, data, at: Date.now() };
  lastSent = lastSent.then(() => send('/_simulator/record', entry)).catch(() => undefined);
}

async function read<Content>(address: string): Promise<Content> {
  const answer = await fetch(atAppServer(address));
  if (!answer.ok) throw new Error(`The simulator answered ${answer.status}`);
  return (await answer.json()) as Content;
}

/** Asked anew each time, so that a change of the scenario counts at once. */
export const readPhone = () => read<Phone>('/_simulator/phone');

/** What comes over the network, and fails with it. */
export const readOutside = () =>
  read<Pick<Phone, 'flags' | 'publicAddress'>>('/_simulator/outside');

/** What the push service remembers of this phone, with all that it was told until now. */
export async function readPushContact(): Promise<PushContact> {
  await lastSent;
  return read('/_simulator/push/contact');
}

/** What the traveller chose in a dialog of the system. */
export async function answerPermission(
  permission: PhonePermission,
  answer: PermissionAnswer,
): Promise<void> {
  await send('/_simulator/phone/permissions', { [permission]: answer });
}
