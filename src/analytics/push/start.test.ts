/*
 * Tests what the push service is told at the start of the app and when the phone's notification
 * setting changes. A test binds a store with the state it needs, runs `initialiseAirship` and
 * compares the recorded calls. Much of the work waits for promises, so `settle` comes before
 * expectations about the named user and the permissions. Calls made while preparing a test are
 * cleared first, so that only the step in question counts.
 */
import { AppState } from 'react-native';

import { bindSaving, bindStore } from '@/core/store/access';
import { initialAppInfo } from '@/core/store/slices/app/state';
import { updateLocaleState } from '@/core/store/slices/locale/slice';
import { initialPermissions } from '@/core/store/slices/permissions/state';
import { createStore } from '@/core/store/store';
import { updateUser } from '@/data/customer/actions';
import type { Customer } from '@/data/customer/state';
import { permissions, PermissionStatus } from '@/platform/permissions';
import { push } from '@/platform/push';
import { tellStatusChanged } from '@/platform/push/recorded';
import { record } from '@/platform/recorder';

import { describeTraveller, initialiseAirship } from '.';

jest.mock('@/platform/recorder');

const sent = jest.mocked(record);
/**
 * Keeps the calls meant for the push service and drops the service's name from them.
 */
const told = () =>
  sent.mock.calls.flatMap(([service, ...call]) => (service === 'push' ? [call] : []));
/**
 * `setImmediate` runs after the promise callbacks that are already due, so chains of resolved
 * promises are through by then.
 */
const settle = () => new Promise(resolve => setImmediate(resolve));

type State = ReturnType<ReturnType<typeof createStore>['getState']>;

/**
 * Given slices replace the fresh ones as a whole. The calls are cleared last, after the store is
 * bound.
 */
function openWith(state: Partial<State> = {}) {
  const store = createStore({ ...createStore().getState(), ...state });
  bindStore(store);
  sent.mockReset();
  return store;
}

/**
 * The customer has nothing but an id, which is all that the named user depends on.
 */
const signedInAs = (customerId: string) => ({ data: { customerId } as Customer });

it('sets no language before there is a market', () => {
  openWith();
  initialiseAirship();
  // Read without `settle`, so these are only the calls made at once, in their order. The badge
  // calls are among them because the tests run as iOS.
  expect(told()).toEqual([
    ['start', { isProduction: false }],
    ['setAutobadgeEnabled', { enabled: true }],
    ['setBadgeNumber', { number: 0 }],
  ]);
});

it('takes the number off the icon again when the traveller returns', () => {
  openWith();
  // Forgets earlier listeners, so that just those of this start are called below.
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  initialiseAirship();
  // The start has already set the badge to 0, which would hide whether the return does.
  sent.mockReset();
  // Going to the background must not clear the badge, so the two changes together give a single
  // call.
  for (const state of ['background', 'active'] as const)
    listen.mock.calls.forEach(([, listener]) => listener(state));
  expect(told()).toEqual([['setBadgeNumber', { number: 0 }]]);
});

it.each([
  ['uk-en', 'en-GB'],
  ['rw-en', 'en-US'],
] as const)('asks for the language of %s', (market, locale) => {
  // Only the market is replaced. The other fields of the slice stay as they are.
  openWith({ locale: { ...createStore().getState().locale, locale: market } });
  initialiseAirship();
  expect(told()).toContainEqual(['setLocale', { locale }]);
});

describe('the named user', () => {
  // `known` is whom the service remembers, `signedIn` whom the app does. A different customer is
  // identified directly, without a reset in between, and a reset is left for when nobody is signed
  // in.
  it.each<[known: string | null, signedIn: string | null, calls: unknown[]]>([
    [null, null, []],
    ['ada', null, [['reset']]],
    ['ada', 'ada', []],
    ['ada', 'ben', [['identify', { namedUser: 'ben' }]]],
  ])('was %s, while %s is signed in', async (known, signedIn, calls) => {
    const store = openWith();
    if (signedIn) store.dispatch(updateUser(signedInAs(signedIn)));
    jest.spyOn(push, 'getNamedUserId').mockResolvedValueOnce(known);
    // Whatever the sign-in recorded doesn't count, only what the start does.
    sent.mockReset();
    initialiseAirship();
    await settle();
    expect(told().filter(([name]) => name === 'identify' || name === 'reset')).toEqual(calls);
  });

  it('is whoever is signed in when the service responds', async () => {
    const store = openWith();
    store.dispatch(updateUser(signedInAs('ada')));
    // Holds back the service's response. A promise runs its callback at once, so `answer` is the
    // real resolver before the start asks for the name.
    let answer: (namedUser: string) => void = () => undefined;
    jest
      .spyOn(push, 'getNamedUserId')
      .mockReturnValueOnce(new Promise(resolve => (answer = resolve)));
    initialiseAirship();
    store.dispatch(updateUser(signedInAs('ben')));
    answer('ben');
    await settle();
    expect(told()).toContainEqual(['identify', { namedUser: 'ben' }]);
  });
});

it('is told again when customer and market are read from the phone too late', async () => {
  const store = openWith();
  // At this point there is neither customer nor market, so the start can't describe anybody.
  initialiseAirship();
  await settle();
  store.dispatch(updateUser(signedInAs('ada')));
  store.dispatch(updateLocaleState('de-de'));
  sent.mockReset();
  jest.spyOn(push, 'getNamedUserId').mockResolvedValueOnce(null);
  describeTraveller();
  await settle();
  // The language comes first, because it is set at once, while the customer has to wait for the
  // name that the service remembers.
  expect(told()).toEqual([
    ['setLocale', { locale: 'de-DE' }],
    ['identify', { namedUser: 'ada' }],
  ]);
});

describe('when the phone’s notifications change', () => {
  const status = jest.spyOn(permissions, 'getNotificationsPermissionStatus');
  // One on and one off, so the attributes show if the two were swapped.
  const switches = { journeyAlerts: true, offers: false };
  const attributes = [
    'setChannelAttributes',
    { NOTIFICATION_JOURNEY_ALERTS: true, NOTIFICATION_OFFERS: false },
  ];

  // By default the traveller hasn't decided about notifications, has refused the location, and
  // would allow notifications if asked.
  beforeEach(() => {
    status.mockResolvedValue(PermissionStatus.NOTIFICATION_PERMISSION_NOT_DETERMINED);
    jest
      .spyOn(permissions, 'getLocationPermissionStatus')
      .mockResolvedValue(PermissionStatus.LOCATION_PERMISSION_DENIED);
    jest
      .spyOn(permissions, 'requestNotificationsPermission')
      .mockResolvedValue(PermissionStatus.NOTIFICATION_PERMISSION_AUTHORIZED);
  });

  // The start itself also describes the alerts, so its calls are cleared before the phone reports
  // a change.
  async function changeNotifications() {
    initialiseAirship();
    await settle();
    sent.mockReset();
    tellStatusChanged();
    await settle();
  }

  // Nobody has been asked in either row, so the number of launches decides. At 0 the initial
  // switches are sent in one call, and from 1 on they aren't sent again.
  it.each([
    [
      'before the tabs were ever reached, the service learns both switches at once',
      0,
      [attributes],
    ],
    ['later it learns nothing until the traveller was asked', 1, []],
  ])('%s', async (_, numberOfLaunches, calls) => {
    openWith({
      app: { ...initialAppInfo, notificationsEnabled: switches },
      loginSplash: { numberOfLaunches, lastSeenTime: null },
    });
    await changeNotifications();
    expect(told()).toEqual(calls);
  });

  it('and the traveller was asked before, both switches follow the permission', async () => {
    const store = openWith({
      permissions: { ...initialPermissions, notificationAttemptedPermissionDialog: true },
    });
    initialiseAirship();
    await settle();
    sent.mockReset();
    // Has to follow the start, so that the phone's report brings a real change from undecided to
    // allowed.
    status.mockResolvedValue(PermissionStatus.NOTIFICATION_PERMISSION_AUTHORIZED);
    tellStatusChanged();
    await settle();

    expect(store.getState().app.notificationsEnabled).toEqual({
      journeyAlerts: true,
      offers: true,
    });
    // Here each switch is sent by itself, unlike the single call for the initial state.
    expect(told()).toEqual([
      ['setChannelAttributes', { NOTIFICATION_JOURNEY_ALERTS: true }],
      ['setChannelAttributes', { NOTIFICATION_OFFERS: true }],
    ]);
  });

  // In neither row has the app shown its dialog with success, yet the phone allows notifications.
  // The store has to catch up with the phone, and an earlier "never ask again" is taken back.
  it.each([
    ['after "Not now"', { ...initialPermissions, notificationNeverAskAgain: true }],
    ['on the phone before this one', initialPermissions],
  ])('they come although they were only allowed %s', async (_, answers) => {
    const store = openWith({ permissions: answers });
    status.mockResolvedValue(PermissionStatus.NOTIFICATION_PERMISSION_AUTHORIZED);
    initialiseAirship();
    await settle();

    expect(told()).toContainEqual(['setUserNotificationsEnabled', { enabled: true }]);
    expect(store.getState().permissions).toMatchObject({
      notificationPermissionEnabled: true,
      notificationNeverAskAgain: false,
      notificationAttemptedPermissionDialog: true,
    });
  });

  it('a slow storage doesn’t switch them off', async () => {
    openWith();
    // Stays unresolved until `read` is called, as if the phone's storage were still busy.
    let read = () => {};
    const isRead = new Promise<void>(resolve => (read = resolve));
    bindSaving(
      async () => true,
      () => isRead,
    );
    // Both the start and the reported change are now waiting for the storage, so nothing may be
    // sent yet.
    await changeNotifications();
    expect(told()).toEqual([]);

    // Binding a store with the saved switches imitates the finished reading. It has to come before
    // `read`, since the waiting code looks at the state as soon as it continues.
    openWith({ app: { ...initialAppInfo, notificationsEnabled: switches } });
    read();
    await settle();
    expect(told()).toContainEqual(attributes);
    expect(told()).not.toContainEqual([
      'setChannelAttributes',
      { NOTIFICATION_JOURNEY_ALERTS: false, NOTIFICATION_OFFERS: false },
    ]);
    // Binds saving again without the promise held back here, so that it doesn't outlive this test.
    bindSaving(async () => true);
  });
});
