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
 * Shows in the recorder what an outside service would have received. Sent one after another to keep
 * the order. Records that can't be sent are lost, like any report without a network.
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

/** Asked each time, so that a change of the scenario has an immediate effect. */
export const readPhone = () => read<Phone>('/_simulator/phone');

/** A request over the network, which fails when the phone is offline. */
export const readOutside = () =>
  read<Pick<Phone, 'flags' | 'publicAddress'>>('/_simulator/outside');

/** What the push service knows about this phone by now. */
export async function readPushContact(): Promise<PushContact> {
  await lastSent;
  return read('/_simulator/push/contact');
}

/** Stores what the traveller chose in a system dialog. */
export async function answerPermission(
  permission: PhonePermission,
  answer: PermissionAnswer,
): Promise<void> {
  await send('/_simulator/phone/permissions', { [permission]: answer });
}
