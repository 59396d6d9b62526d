/*
 * Tests what the facade passes on to the analytics service, by reading the calls to a mocked
 * recorder. The facade takes consent and traveller from the bound store, so each test starts with
 * a fresh store and binds another one when it needs a different state.
 */
import { bindStore } from '@/core/store/access';
import type { RootState } from '@/core/store/rootState';
import { createStore } from '@/core/store/store';
import { getTrackingTransparencyStatus } from '@/platform/permissions';
import { record } from '@/platform/recorder';

import { ANALYTICS_EVENT, logScreenView, sendDataLayer, setAnalyticsUserInfo } from '.';

jest.mock('@/platform/recorder');
jest.mock('@/platform/permissions');

/**
 * Changes replace whole slices, so a test that changes one field of `app` has to spread `freshApp`
 * around it.
 */
const open = (changes: Partial<RootState> = {}) => {
  const store = createStore({ ...createStore().getState(), ...changes });
  bindStore(store);
  return store.getState();
};

const { app: freshApp } = open();

// Binding a fresh store also restores the consent that a test may have taken away.
beforeEach(() => {
  jest.mocked(record).mockClear();
  open();
});

const sent = () => jest.mocked(record).mock.calls;

it('sends nothing without consent, and never catches up later', async () => {
  open({ app: { ...freshApp, analyticsFlag: false } });
  await sendDataLayer({ event: ANALYTICS_EVENT.LAUNCH });
  logScreenView('MoreScreen');
  // Consent is back from here on. Anything that had been queued rather than dropped could now go
  // out.
  open();

  expect(sent()).toEqual([]);
});

it('sends an event under its name, with its parameters and the travel state', async () => {
  await sendDataLayer({ event: ANALYTICS_EVENT.WHATS_NEW, slide: 2, variant: null });
  await sendDataLayer({ event: 'launch' }, 'logged_in');
  await sendDataLayer({ slide: 2 });
  // None of these is a plain object, so they are dropped although a name is given.
  for (const noRecord of [undefined, null, 'launch', ['launch']]) {
    await sendDataLayer(noRecord as never, 'launch');
  }

  expect(sent()).toEqual([
    ['analytics', 'whats_new', { slide: 2, variant: null, travelState: 'no-state' }],
    ['analytics', 'logged_in', { travelState: 'no-state' }],
  ]);
});

describe('an event with many parameters', () => {
  const params = (count: number, value: unknown) =>
    Object.fromEntries(Array.from({ length: count }, (_, index) => [`p${count}_${index}`, value]));

  // The travel state takes one of the 25 places. 24 parameters plus it just fit, even if empty. 24
  // filled ones, an empty one and it make 26, so the empty one goes. 25 filled ones and it are
  // still 26, so the event goes out without parameters.
  it.each([
    ['keeps 24', params(24, null), 25],
    ['loses the empty ones of 25', { ...params(24, 1), empty: null }, 25],
    ['loses all when more than 25 are left', params(25, 1), 0],
  ])('%s', async (_does, given, kept) => {
    await sendDataLayer({ event: 'launch', ...given });
    expect(Object.keys(sent()[0]?.[2] ?? {})).toHaveLength(kept);
  });
});

it('a screen view says who the traveller is, even before there is a market', () => {
  logScreenView('MoreScreen');
  open({
    app: { ...freshApp, appInstanceIdAndSessionId: 'instance-1700000000000' },
    locale: { locale: 'be-fr' },
  });
  logScreenView('MoreScreen');

  const [first, second] = sent().map(([, , view]) => view);
  // Without a market the currency falls back to GBP, and unknown texts are empty.
  expect(first).toMatchObject({ market: '', currency: 'GBP', user_cid: '' });
  expect(second).toMatchObject({
    screen_name: 'MoreScreen',
    market: 'be',
    language: 'fr',
    currency: 'EUR',
    user_is_logged_in: false,
    user_joined_session_id: 'instance-1700000000000',
    notifications_detail: 'false',
  });
});

it('identifies the traveller to the service only if tracking is allowed', async () => {
  const state = open({ app: { ...freshApp, cid: 'MOB-AAAAA-BBBBB' } });

  // The answer holds for one call only, so each step has to set its own.
  jest.mocked(getTrackingTransparencyStatus).mockResolvedValueOnce(false);
  await setAnalyticsUserInfo(state);
  expect(sent()).toEqual([]);

  jest.mocked(getTrackingTransparencyStatus).mockResolvedValueOnce(true);
  await setAnalyticsUserInfo(state);
  expect(sent()[0]?.[2]).toMatchObject({ cvnta_cid: 'MOB-AAAAA-BBBBB', user_client_id: '' });
});
