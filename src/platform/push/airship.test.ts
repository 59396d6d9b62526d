/*
 * Runs the real Airship package against a hand-made native module, to check the start options and
 * the way of a pressed link to the app. A press puts a link into pending and sends an event,
 * whereupon the package collects it and the listener from start passes it on.
 */
import { DeviceEventEmitter, NativeModules } from 'react-native';

import type * as Airship from './airship';

/** The native half of the service keeps each link until it is asked for. */
const pending: { deepLink: string }[] = [];

const setForegroundOptions = jest.fn(async () => undefined);

NativeModules.RNAirship = {
  takeOff: async () => true,
  pushIosSetForegroundPresentationOptions: setForegroundOptions,
  addListener: () => undefined,
  removeListeners: () => undefined,
  airshipListenerAdded: () => undefined,
  inAppResendPendingEmbeddedEvent: () => undefined,
  // splice empties the list as it returns it, so each link is delivered once.
  takePendingEvents: async (name: string) =>
    name === 'com.airship.deep_link' ? pending.splice(0) : [],
};

/**
 * Has to be a require below the native module, because imports run first and the package would not
 * find it.
 */
const { airshipPush } = require('./airship') as typeof Airship;

const settle = () => new Promise(resolve => setImmediate(resolve));

async function pressNotification(deepLink: string): Promise<void> {
  pending.push({ deepLink });
  DeviceEventEmitter.emit('com.airship.pending_events');
  await settle();
}

beforeAll(async () => {
  // start returns nothing to wait for, hence the settle after it.
  airshipPush.start({ appKey: 'key', appSecret: 'secret', isProduction: false });
  await settle();
});

it('lets an iPhone also show what arrives while the app is open', () => {
  expect(setForegroundOptions).toHaveBeenCalledWith(['banner', 'list', 'sound']);
});

it('keeps a link that is pressed while the window is gone for the next home screen', async () => {
  const closeWindow = airshipPush.onDeepLink(jest.fn());
  // With its only listener gone, the link pressed next goes into the waiting list.
  closeWindow();
  await pressNotification('corvanta://dl/navigate/push/LFFScreen');

  const open = jest.fn();
  airshipPush.onDeepLink(open);
  expect(open.mock.calls).toEqual([['corvanta://dl/navigate/push/LFFScreen']]);
});
