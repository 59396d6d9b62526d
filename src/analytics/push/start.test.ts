import { AppState } from 'react-native';

import { bindStore } from '@/core/store/access';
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
const told = () =>
  sent.mock.calls.flatMap(([service, ...call]) => (service === 'push' ? [call] : []));
const settle = () => new Promise(resolve => setImmediate(resolve));

type State = ReturnType<ReturnType<typeof createStore>['getState']>;

function openWith(state: Partial<State> = {}) {
  const store = createStore({ ...createStore().getState(), ...state });
  bindStore(store);
  sent.mockReset();
  return store;
}

const signedInAs = (customerId: string) => ({ data: { customerId } as Customer });

it('sets no language before there is a market', () => {
  openWith();
  initialiseAirship();
  expect(told()).toEqual([
    ['start', { isProduction: false }],
    ['setAutobadgeEnabled', { enabled: true }],
    ['setBadgeNumber', { number: 0 }],
  ]);
});

it('takes the number off the icon again when the traveller returns', () => {
  openWith();
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  initialiseAirship();
  sent.mockReset();
  for (const state of ['background', 'active'] as const)
    listen.mock.calls.forEach(([, listener]) => listener(state));
  expect(told()).toEqual([['setBadgeNumber', { number: 0 }]]);
});

it.each([
  ['uk-en', 'en-GB'],
  ['rw-en', 'en-US'],
] as const)('asks for the language of %s', (market, locale) => {
  openWith({ locale: { ...createStore().getState().locale, locale: market } });
  initialiseAirship();
  expect(told()).toContainEqual(['setLocale', { locale }]);
});

describe('the named user', () => {
  it.each<[known: string | null, signedIn: string | null, calls: unknown[]]>([
    [null, null, []],
    ['ada', null, [['reset']]],
    ['ada', 'ada', []],
    ['ada', 'ben', [['identify', { namedUser: 'ben' }]]],
  ])('was %s, while %s is signed in', async (known, signedIn, calls) => {
    const store = openWith();
    if (signedIn) store.dispatch(updateUser(signedInAs(signedIn)));
    jest.spyOn(push, 'getNamedUserId').mockResolvedValueOnce(known);
    sent.mockReset();
    initialiseAirship();
    await settle();
    expect(told().filter(([name]) => name === 'identify' || name === 'reset')).toEqual(calls);
  });

  it('is whoever is signed in when the service responds', async () => {
    const store = openWith();
    store.dispatch(updateUser(signedInAs('ada')));
    let answer: (namedUser: string) => void = () => undefined;
    jest
      .spyOn(push, 'getNamedUserId')
      .mockReturnValueOnce(new Promise(resolve => (answer = resolve)));
    initialiseAirship();
    store.dispatch(updateUser(signedInAs('ben')));
    answer('ben');
    await settle();
    expect(told().at(-1)).toEqual(['identify', { namedUser: 'ben' }]);
  });
});

it('is told again when customer and market are read from the phone too late', async () => {
  const store = openWith();
  initialiseAirship();
  await settle();
  store.dispatch(updateUser(signedInAs('ada')));
  store.dispatch(updateLocaleState('de-de'));
  sent.mockReset();
  jest.spyOn(push, 'getNamedUserId').mockResolvedValueOnce(null);
  describeTraveller();
  await settle();
  expect(told()).toEqual([
    ['setLocale', { locale: 'de-DE' }],
    ['identify', { namedUser: 'ada' }],
  ]);
});

describe('when the phone’s notifications change', () => {
  const switches = { journeyAlerts: true, offers: false };
  const attributes = [
    'setChannelAttributes',
    { NOTIFICATION_JOURNEY_ALERTS: true, NOTIFICATION_OFFERS: false },
  ];

  it.each([
    [
      'before the tabs were ever reached, the service learns both switches at once',
      0,
      [attributes],
    ],
    ['later it learns nothing until the traveller was asked', 1, []],
  ])('%s', (_, numberOfLaunches, calls) => {
    openWith({
      app: { ...initialAppInfo, notificationsEnabled: switches },
      loginSplash: { numberOfLaunches, lastSeenTime: null },
    });
    initialiseAirship();
    sent.mockReset();
    tellStatusChanged();
    expect(told()).toEqual(calls);
  });

  it('and the traveller was asked before, both switches follow the permission', async () => {
    jest
      .spyOn(permissions, 'getLocationPermissionStatus')
      .mockResolvedValue(PermissionStatus.LOCATION_PERMISSION_DENIED);
    jest
      .spyOn(permissions, 'getNotificationsPermissionStatus')
      .mockResolvedValue(PermissionStatus.NOTIFICATION_PERMISSION_AUTHORIZED);
    const store = openWith({
      permissions: { ...initialPermissions, notificationAttemptedPermissionDialog: true },
    });
    initialiseAirship();
    sent.mockReset();
    tellStatusChanged();
    await settle();

    expect(store.getState().app.notificationsEnabled).toEqual({
      journeyAlerts: true,
      offers: true,
    });
    expect(told()).toEqual([
      ['setChannelAttributes', { NOTIFICATION_JOURNEY_ALERTS: true }],
      ['setChannelAttributes', { NOTIFICATION_OFFERS: true }],
    ]);
  });
});
