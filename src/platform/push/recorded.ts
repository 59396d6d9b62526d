/*
 * Stands in for a push service by writing each call to the recorder. Only switching notifications
 * on does more: it asks for the permission and then tells the status listeners. Links come through
 * the same onDeepLink as with the real service.
 */
import { permissions } from '../permissions';
import { readPushContact, record } from '../recorder';
import type { Push } from './contract';
import { onDeepLink } from './links';

const statusListeners = new Set<() => void>();

/** Called when the phone's notifications are switched on or off. */
export const tellStatusChanged = () => statusListeners.forEach(listener => listener());

/**
 * Listeners are told after any answer, even an unchanged one, but not if the request fails.
 */
async function askForNotifications() {
  await permissions.requestNotificationsPermission();
  tellStatusChanged();
}

export const recordedPush: Push = {
  start: ({ isProduction }) => record('push', 'start', { isProduction }),
  getNamedUserId: async () => (await readPushContact()).namedUser,
  identify: namedUser => record('push', 'identify', { namedUser }),
  reset: () => record('push', 'reset'),
  setLocale: locale => record('push', 'setLocale', { locale }),
  setAutobadgeEnabled: enabled => record('push', 'setAutobadgeEnabled', { enabled }),
  setBadgeNumber: number => record('push', 'setBadgeNumber', { number }),
  setUserNotificationsEnabled: enabled => {
    record('push', 'setUserNotificationsEnabled', { enabled });
    // Switching off is only recorded. It asks nothing and tells no listener.
    if (!enabled) return;
    // The caller gets no promise, so a failure has to be caught here.
    askForNotifications().catch((error: unknown) => console.log('Notifications not asked', error));
  },
  setChannelAttributes: attributes => record('push', 'setChannelAttributes', attributes),
  associateIdentifier: (name, value) => record('push', 'associateIdentifier', { name, value }),
  onNotificationStatusChanged: listener => {
    statusListeners.add(listener);
    return () => {
      statusListeners.delete(listener);
    };
  },
  onDeepLink,
};
