import type { ServerResponse } from 'node:http';

import type { PermissionAnswer, PushMessage } from '@/platform/recorder/contract';

import { openEventStream } from '../exchange';
import type { World } from '../world';
import { audiences } from './audiences';
import { makeContact, updateContact } from './contact';
import { samples, writeMessage } from './messages';

interface PushService {
  contact: ReturnType<typeof makeContact>;
  /** Sent, but not delivered yet. */
  waiting: PushMessage[];
  /** Why the last notification wasn't sent. Undefined if it was, or if there was none. */
  obstacle?: string;
  hasSent: boolean;
  /** To the phone. None while the app is closed. */
  connections: number;
  /** The phone's own notification permission. */
  toldAnswer?: PermissionAnswer;
}

const makePushService = (): PushService => ({
  contact: makeContact(),
  waiting: [],
  hasSent: false,
  connections: 0,
});

export const getPushContact = (world: World) => world.part(makePushService).contact;

/** Handles calls of the app to the service. */
export function tellPushService(world: World, name: string, told: Record<string, unknown>): void {
  updateContact(getPushContact(world), name, told);
  world.emit('changed');
}

function getOutcome({ hasSent, obstacle, waiting }: PushService): string {
  if (!hasSent) return '';
  if (obstacle) return `Not delivered. ${obstacle}`;
  return waiting.length > 0 ? 'Waits until the app is open and has a network.' : 'Delivered.';
}

const getTitles = (choices: Record<string, { title: string }>) =>
  Object.fromEntries(Object.entries(choices).map(([name, { title }]) => [name, title]));

/** The service's state, for the recorder page. */
export function describePush(world: World) {
  const service = world.part(makePushService);
  return {
    contact: service.contact,
    messages: getTitles(samples),
    audiences: getTitles(audiences),
    outcome: getOutcome(service),
    isFollowed: service.connections > 0,
  };
}

const isRefused = ({ settings }: World) =>
  ['denied', 'blocked'].includes(settings.phone.permissions.notifications);

/** Returns whether the message and the audience exist. */
export function sendNotification(world: World, message: string, audience: string): boolean {
  const sample = samples[message];
  const addressed = audiences[audience];
  if (!sample || !addressed) return false;

  const service = world.part(makePushService);
  service.hasSent = true;
  service.obstacle = isRefused(world)
    ? 'The phone refuses notifications.'
    : addressed.getObstacle(service.contact);
  if (!service.obstacle) service.waiting.push(writeMessage(sample, service.contact.locale));
  world.emit('changed');
  return true;
}

/**
 * A connection to a phone. Delivers waiting notifications, and changes of the phone's permission.
 */
export function followPhone(world: World, response: ServerResponse): void {
  const service = world.part(makePushService);
  const tell = openEventStream(response);

  const bringNews = () => {
    const { offline, phone } = world.settings;
    if (offline) return;
    if (service.toldAnswer !== phone.permissions.notifications) {
      service.toldAnswer = phone.permissions.notifications;
      tell('status', service.toldAnswer);
    }
    if (service.waiting.length === 0) return;
    for (const message of service.waiting.splice(0)) tell('message', message);
    world.emit('changed');
  };

  service.connections += 1;
  bringNews();
  world.on('changed', bringNews);
  response.on('close', () => {
    service.connections -= 1;
    world.off('changed', bringNews);
  });
}
