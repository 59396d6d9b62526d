import { permissions } from '../permissions';
import { record } from '../recorder';
import type { Push } from './contract';

const statusListeners = new Set<() => void>();
const linkListeners = new Set<(link: string) => void>();

function listen<Listener>(listeners: Set<Listener>, listener: Listener) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

async function askForNotifications() {
  await permissions.requestNotificationsPermission();
  statusListeners.forEach(listener => listener());
}

/** The service would remember it between the runs of the app; here each run begins without. */
let namedUserId: string | null = null;

/** What a press on a notification does; the simulator calls it to send one. */
export const openPushLink = (link: string) => linkListeners.forEach(listener => listener(link));

export const recordedPush: Push = {
  start: ({ isProduction }) => record('push', 'start', { isProduction }),
  getNamedUserId: async () => namedUserId,
  identify: namedUser => {
    namedUserId = namedUser;
    record('push', 'identify', { namedUser });
  },
  reset: () => {
    namedUserId = null;
    record('push', 'reset');
  },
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
  onDeepLink: listener => listen(linkListeners, listener),
};
