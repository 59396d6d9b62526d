import { permissions } from '../permissions';
import { readPushContact, record } from '../recorder';
import type { Push } from './contract';

const statusListeners = new Set<() => void>();
const linkListeners = new Set<(link: string) => void>();
/** A press can start the app, so the link may arrive before anyone listens. */
const waitingLinks: string[] = [];

function listen<Listener>(listeners: Set<Listener>, listener: Listener) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Called when the phone's notifications are switched on or off. */
export const tellStatusChanged = () => statusListeners.forEach(listener => listener());

async function askForNotifications() {
  await permissions.requestNotificationsPermission();
  tellStatusChanged();
}

/** Handles a press on a notification. */
export function openPushLink(link: string): void {
  if (linkListeners.size === 0) waitingLinks.push(link);
  linkListeners.forEach(listener => listener(link));
}

export const recordedPush: Push = {
  start: ({ isProduction }) => record('push', 'start', { isProduction }),
  getNamedUserId: async () => (await readPushContact()).namedUser,
  identify: namedUser => record('push', 'identify', { namedUser }),
  reset: () => record('push', 'reset'),
  setLocale: locale => record('push', 'setLocale', { locale }),
  setAutobadgeEnabled: enabled => record('push', 'setAutobadgeEnabled', { enabled }),
  setUserNotificationsEnabled: enabled => {
    record('push', 'setUserNotificationsEnabled', { enabled });
    if (!enabled) return;
    askForNotifications().catch((error: unknown) => console.log('Notifications not asked', error));
  },
  setChannelAttributes: attributes => record('push', 'setChannelAttributes', attributes),
  associateIdentifier: (name, value) => record('push', 'associateIdentifier', { name, value }),
  onNotificationStatusChanged: listener => listen(statusListeners, listener),
  onDeepLink: listener => {
    const stopListening = listen(linkListeners, listener);
    waitingLinks.splice(0).forEach(listener);
    return stopListening;
  },
};
