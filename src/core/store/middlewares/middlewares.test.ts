/*
 * Runs the middlewares inside the real store and checks which calls reach the mocked recorder, in
 * which order and with which values. Each test creates its own store, so no customer or option
 * carries over.
 */
import { updateUser } from '@/data/customer/actions';
import type { Customer } from '@/data/customer/state';
import { record } from '@/platform/recorder';

import { bindStore } from '../access';
import { storeJourneyAlerts, storeOffers } from '../slices/app/actions';
import { notificationTryPermissions } from '../slices/permissions/slice';
import { createStore } from '../store';
import { ACTION } from '../vocabulary';

// Jest moves these calls above the imports, so the store is already built on the mocks.
jest.mock('@/platform/recorder');
jest.mock('@/platform/permissions');

const sent = jest.mocked(record);

// Unlike a clear, a reset also removes the implementation that the first test installs.
beforeEach(() => sent.mockReset());

function aStore() {
  const store = createStore();
  bindStore(store);
  return store;
}

test('the push service is told of a changed option before the store changes', () => {
  const store = aStore();
  const storedWhenSent: boolean[] = [];
  sent.mockImplementation(() => {
    // Reads the option at the moment of sending, which shows whether the store had changed by
    // then.
    storedWhenSent.push(store.getState().app.notificationsEnabled.journeyAlerts);
  });
  store.dispatch(storeJourneyAlerts(true));
  store.dispatch(storeOffers(false));

  // The first call still sees false, because the option is sent before it is stored. The second
  // comes from the next dispatch, when true is in the store.
  expect(storedWhenSent).toEqual([false, true]);
  expect(sent.mock.calls).toEqual([
    ['push', 'setChannelAttributes', { NOTIFICATION_JOURNEY_ALERTS: true }],
    ['push', 'setChannelAttributes', { NOTIFICATION_OFFERS: false }],
  ]);
});

test('the push contact follows the signed-in customer', () => {
  const store = aStore();
  const signIn = (customerId: string) =>
    store.dispatch(updateUser({ data: { customerId } as Customer }));
  // Signing in twice as the same customer has to send one `identify`, and signing out twice one
  // `reset`: five updates, three calls.
  signIn('ada');
  signIn('ada');
  signIn('ben');
  store.dispatch(updateUser({ data: null }));
  store.dispatch(updateUser({ data: null }));

  expect(sent.mock.calls).toEqual([
    ['push', 'identify', { namedUser: 'ada' }],
    ['push', 'identify', { namedUser: 'ben' }],
    ['push', 'reset'],
  ]);
});

test('a request for notifications asks the phone at once, and is remembered', () => {
  const store = aStore();
  store.dispatch(notificationTryPermissions());

  expect(sent).toHaveBeenCalledWith('push', 'setUserNotificationsEnabled', { enabled: true });
  expect(store.getState().permissions.notificationAttemptedPermissionDialog).toBe(true);
});

// The middle row has a tier but empty points, and the details need both.
test.each([
  ['nothing without a number', { points: { tierPoints: 1 } }, []],
  [
    'the number alone without points',
    { membershipNumber: '308', points: {}, tier: { tierCode: 'Tier2' } },
    ['membership_number'],
  ],
  [
    'number and details',
    { membershipNumber: '308', points: { tierPoints: 1 }, tier: { tierCode: 'Tier2' } },
    ['membership_number', 'membership_details'],
  ],
])('a profile of the older account reports %s', (_, membership, events) => {
  aStore().dispatch({ type: ACTION.RETRIEVE_PROFILE_SUCCESS, payload: { membership } });
  // Compares the complete list of names, so an additional event would fail the test too.
  expect(sent.mock.calls.map(([, event]) => event)).toEqual(events);
});
