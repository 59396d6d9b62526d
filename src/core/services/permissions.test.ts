/*
 * Plays the phone's answers about location, notifications and tracking, and checks what the store
 * holds afterwards. Each test starts with a new store and with location and notifications
 * undecided, then overrides the answer it is about. Besides the stored values, the tests check
 * that repeated or failed requests leave the state alone, and that tracking and analytics consent
 * affect each other as intended.
 */
import { dispatch, getState } from '@/core/store/access';
import { storeAnalyticsFlag } from '@/core/store/slices/app/actions';
import { createStore } from '@/core/store/store';
import { permissions, PermissionStatus } from '@/platform/permissions';
import type { TrackingStatus } from '@/platform/permissions/contract';
import { playNetwork } from '@/platform/recorder/testNetwork';

import {
  followTrackingPermission,
  setLocationAndNotificationsPermissions,
  setTrackingTransparencyStatus,
  triggerLocationPermission,
} from './permissions';

const location = jest.spyOn(permissions, 'getLocationPermissionStatus');
const notifications = jest.spyOn(permissions, 'getNotificationsPermissionStatus');
let network: ReturnType<typeof playNetwork>;

beforeEach(() => {
  createStore();
  network = playNetwork();
  // Both defaults are statuses with a known meaning. An unknown one would throw inside the request
  // and be reported as a failure.
  location.mockResolvedValue(PermissionStatus.LOCATION_PERMISSION_NOT_DETERMINED);
  notifications.mockResolvedValue(PermissionStatus.NOTIFICATION_PERMISSION_NOT_DETERMINED);
});

// The columns after the status are: enabled, never ask again, only while using. The two refusals
// differ: after `LOCATION_PERMISSION_DENIED` the app may not ask again, after plain `DENIED` it
// may.
test.each([
  [PermissionStatus.LOCATION_PERMISSION_ALWAYS, true, false, false],
  [PermissionStatus.LOCATION_PERMISSION_WHEN_IN_USE, true, false, true],
  [PermissionStatus.LOCATION_PERMISSION_DENIED, false, true, false],
  [PermissionStatus.NEVER_ASK_AGAIN, false, true, false],
  [PermissionStatus.DENIED, false, false, false],
])('the answer %s is understood', async (status, isEnabled, neverAskAgain, onlyWhileUsing) => {
  location.mockResolvedValue(status);
  await setLocationAndNotificationsPermissions();
  expect(getState().permissions).toMatchObject({
    locationPermissionEnabled: isEnabled,
    locationNeverAskAgain: neverAskAgain,
    locationPermissionEnabledOnlyWhileUsing: onlyWhileUsing,
  });
});

test('both notification options follow the permission, and an outdated answer changes nothing', async () => {
  notifications.mockResolvedValue(PermissionStatus.NOTIFICATION_PERMISSION_AUTHORIZED);
  await setLocationAndNotificationsPermissions();
  expect(getState().app.notificationsEnabled).toEqual({ journeyAlerts: true, offers: true });

  const state = getState();
  await setLocationAndNotificationsPermissions();
  // `toBe` compares the state object itself, so the same answer a second time must not change the
  // store at all. The two analytics events accordingly appear once each.
  expect(getState()).toBe(state);
  expect((await network.recorded('analytics')).map(({ name }) => name)).toEqual([
    'enable_notification_journey_alerts',
    'enable_notification_offers_and_deals',
  ]);
});

test('a failed request leaves the stored answers unchanged, and is reported', async () => {
  jest.spyOn(permissions, 'requestLocationPermission').mockRejectedValue(new Error('No module'));
  const state = getState();
  await triggerLocationPermission();
  expect(getState()).toBe(state);
  // The failure is reported through `userEnabledLogError`, which puts its own label in front and
  // quotes the text. Hence the search for a part of the name. It also needs consent, which a new
  // store gives.
  expect(await network.recorded('crashReports')).toMatchObject([
    { name: expect.stringContaining('Cannot triggerLocationPermission: ') },
  ]);
});

// The second status counts only if the first is "not-determined", since otherwise nobody is asked.
// So "restricted" keeps analytics on although the prepared answer is "denied". In the last row
// tracking is authorized, but analytics stay off because they were off before.
test.each<[known: TrackingStatus, answer: TrackingStatus, before: boolean, after: boolean]>([
  ['not-determined', 'authorized', true, true],
  ['not-determined', 'denied', true, false],
  ['restricted', 'denied', true, true],
  ['unavailable', 'denied', true, true],
  ['authorized', 'denied', false, false],
])('tracking %s, then %s: analytics %s becomes %s', async (known, answer, before, after) => {
  dispatch(storeAnalyticsFlag(before));
  jest.spyOn(permissions, 'getTrackingStatus').mockResolvedValue(known);
  jest.spyOn(permissions, 'requestTracking').mockResolvedValue(answer);
  await setTrackingTransparencyStatus();
  expect(getState().app.analyticsFlag).toBe(after);
});

// Unlike the request above, following the permission can also switch analytics on: "authorized"
// turns `false` into `true`. Statuses that are neither a yes nor a no leave the consent as it was.
test.each<[TrackingStatus, before: boolean, after: boolean]>([
  ['denied', true, false],
  ['authorized', false, true],
  ['not-determined', true, true],
  ['restricted', true, true],
  ['unavailable', false, false],
])('a tracking permission %s turns analytics from %s to %s', async (status, before, after) => {
  dispatch(storeAnalyticsFlag(before));
  jest.spyOn(permissions, 'getTrackingStatus').mockResolvedValue(status);
  const ask = jest.spyOn(permissions, 'requestTracking');
  // `spyOn` returns the existing spy if the method is already replaced, so calls from the tests
  // above could still be counted.
  ask.mockClear();
  await followTrackingPermission();
  expect(getState().app.analyticsFlag).toBe(after);
  expect(ask).not.toHaveBeenCalled();
});
