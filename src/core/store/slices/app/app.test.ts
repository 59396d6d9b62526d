/*
 * Tests the `app` record through a real store: installation id, analytics session, consent and
 * notification options. The recorder is mocked, so the tests can check what would be sent, and
 * `openWith` gives a test a fresh store with just the fields it cares about.
 */
import { analytics } from '@/platform/analytics';
import { record } from '@/platform/recorder';

import { bindStore, getState } from '../../access';
import { createStore } from '../../store';
import { setAnalyticsFlag } from './analyticsConsent';
import { generate, setAppInstanceIdAndSessionionId } from './installation';
import { resetAppNotificationOptions } from './notificationOptions';
import { initialAppInfo } from './state';
import type { AppInfoState } from './state';

jest.mock('@/platform/recorder');

const sent = jest.mocked(record);

/**
 * The inner store only supplies a complete state, in which the `app` record is replaced. The mock
 * is reset last, so that calls made while the stores were created don't count.
 */
function openWith(app: Partial<AppInfoState>): void {
  bindStore(createStore({ ...createStore().getState(), app: { ...initialAppInfo, ...app } }));
  sent.mockReset();
}

const eventNames = () =>
  sent.mock.calls.filter(([service]) => service === 'analytics').map(([, event]) => event);

test('an installation id has fifteen characters, and is different each time', () => {
  // `MOB-` and two groups of five joined by a hyphen: 4 + 5 + 1 + 5 = 15 characters.
  expect(generate('MOB')).toMatch(/^MOB-\w{5}-\w{5}$/);
  expect(generate('MOB')).not.toBe(generate('MOB'));
});

describe('the analytics session', () => {
  test.each([
    [true, /^recordedinstance-\d{13}$/],
    [false, /^null-\d{13}$/],
  ])('with consent %s', async (analyticsFlag, session) => {
    openWith({ analyticsFlag });
    await setAppInstanceIdAndSessionionId();
    expect(getState().app.appInstanceIdAndSessionId).toMatch(session);
  });

  test('names nobody when the phone has no id, or when the consent ends during the question', async () => {
    openWith({ analyticsFlag: true });
    const ask = jest.spyOn(analytics, 'getAppInstanceId');
    // The cast is needed because the declared type doesn't allow `undefined`, which must end up as
    // the text `null` too.
    ask.mockResolvedValueOnce(undefined as unknown as null);
    await setAppInstanceIdAndSessionionId();
    expect(getState().app.appInstanceIdAndSessionId).toMatch(/^null-\d{13}$/);

    // Not awaited yet, so the consent ends while the id is being fetched. This call then stores
    // nothing, and the session found below is the one that `setAnalyticsFlag` started.
    const asked = setAppInstanceIdAndSessionionId();
    setAnalyticsFlag(false);
    await asked;
    expect(getState().app.appInstanceIdAndSessionId).toMatch(/^null-\d{13}$/);
  });

  test('of the previous start stays if the service fails', async () => {
    openWith({ appInstanceIdAndSessionId: 'old-1' });
    jest.spyOn(analytics, 'getAppInstanceId').mockRejectedValueOnce(new Error('offline'));
    await setAppInstanceIdAndSessionionId();
    expect(getState().app.appInstanceIdAndSessionId).toBe('old-1');
  });
});

test('consent reaches analytics only when it changes', async () => {
  openWith({ analyticsFlag: true });
  setAnalyticsFlag(true);
  expect(sent).not.toHaveBeenCalled();

  setAnalyticsFlag(false);
  expect(sent.mock.calls).toEqual([['analytics', 'setCollectionEnabled', { enabled: false }]]);
  expect(getState().app.analyticsFlag).toBe(false);
  // Needs no `await`: without consent no id is asked for, so the new session is stored before
  // `setAnalyticsFlag` returns.
  expect(getState().app.appInstanceIdAndSessionId).toMatch(/^null-/);
});

test.each([
  [
    'both on, journey alerts first',
    { journeyAlerts: false, offers: false },
    true,
    ['enable_notification_journey_alerts', 'enable_notification_offers_and_deals'],
  ],
  [
    'only what is still off',
    { journeyAlerts: true, offers: false },
    true,
    ['enable_notification_offers_and_deals'],
  ],
  ['nothing to do', { journeyAlerts: true, offers: true }, true, []],
  [
    'both off',
    { journeyAlerts: true, offers: true },
    false,
    ['disable_notifications_journey_alerts', 'disable_notification_offers_and_deals'],
  ],
])('notification options follow the permission: %s', (_, notificationsEnabled, enabled, events) => {
  openWith({ notificationsEnabled });
  resetAppNotificationOptions(enabled);

  expect(eventNames()).toEqual(events);
  // Both options end up equal to the permission in each case, while events are sent only for those
  // that had to change.
  expect(getState().app.notificationsEnabled).toEqual({ journeyAlerts: enabled, offers: enabled });
});
