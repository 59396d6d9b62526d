/*
 * Exercises the older parts of the store through their public actions, from changed bookings and
 * tickets to live trains, countries and the sign-in. The API client is mocked, so each request
 * test sets its own answer first. The checks read the resulting state, and for some thunks also
 * the return value.
 */
import { apiClient } from '@/data/clients/apiClient';
import type { ApiResponse } from '@/data/clients/apiClient';

import * as actions from '../actions';
import { createStore } from '../store';
import { ACTION } from '../vocabulary';
import { initialManageBooking } from './manageBooking/state';

jest.mock('@/data/clients/apiClient');

const api = jest.mocked(apiClient);
/**
 * The cast allows an answer with only the fields given here.
 */
const answerWith = (data: unknown) => ({ status: 200, data }) as ApiResponse;

let store = createStore();
// A fresh store for each test keeps tickets, flags and sign-ins from leaking into the next one.
beforeEach(() => {
  store = createStore();
});

test('each insured booking is listed once, and survives a reset of the flags', () => {
  // `ONE` comes twice on purpose: the list must still be `ONE`, `TWO`.
  for (const pnr of ['ONE', 'TWO', 'ONE']) {
    store.dispatch(actions.setManageBookingChange(ACTION.EXCHANGE_SUCCESS_WITH_INSURANCE, { pnr }));
  }
  // Adds a change without insurance, so that the reset has more to clear than the insured
  // bookings.
  store.dispatch(actions.setManageBookingChange(ACTION.MEAL_CHANGED, undefined));
  store.dispatch(actions.resetManageBookingChange());
  // Compared with the whole initial state, so a flag that outlives the reset fails the test.
  expect(store.getState().manageBooking).toEqual({
    ...initialManageBooking,
    pnrsWithInsurance: ['ONE', 'TWO'],
  });

  store.dispatch(actions.resetExchangeBookingWithInsurance('ONE'));
  expect(store.getState().manageBooking.pnrsWithInsurance).toEqual(['TWO']);
});

describe('tickets', () => {
  test('are asked for by reference and surname, and can be removed again', async () => {
    api.get.mockResolvedValue(answerWith({ arrivalTimeAtStation: ['09:10'] }));
    await store.dispatch(actions.requestTickets('ABCDEF', 'Müller/Roy', 'uk-en'));
    // The same request again must not list the booking twice in `allIds`.
    await store.dispatch(actions.requestTickets('ABCDEF', 'Müller/Roy', 'uk-en'));

    // The surname is one segment of the path. Its slash has to arrive as `%2F`, or it would split
    // the name in two.
    expect(api.get.mock.lastCall?.[0]).toMatch(
      /\/bookings\/tickets\/TKT_GENERIC\/ABCDEF\/M%C3%BCller%2FRoy\?locale=uk-en$/,
    );
    // The answer has no tickets, which is stored as an empty list. Arrival times are kept per
    // booking by their position, so the first one is found under 0.
    expect(store.getState().tickets).toMatchObject({
      isRequestingTickets: false,
      hasReceivedTickets: true,
      ticketsData: { ABCDEF: { tickets: [] } },
      arrivalTimeAtStation: { ABCDEF: { 0: '09:10' } },
      allIds: ['ABCDEF'],
    });

    store.dispatch(actions.removeTicket('ABCDEF'));
    expect(store.getState().tickets).toMatchObject({
      ticketsData: {},
      ticketsIndexLookup: {},
      allIds: [],
    });
  });

  // Neither case may leave the store waiting, whether the request rejects or resolves with nothing
  // to store.
  test.each([
    ['no answer', () => Promise.reject(new Error('offline'))],
    ['an answer without a body', async () => answerWith('')],
  ])('%s ends the request', async (_, get) => {
    api.get.mockImplementation(get);
    await store.dispatch(actions.requestTickets('ABCDEF', 'Roy', 'uk-en'));
    expect(store.getState().tickets).toMatchObject({
      isRequestingTickets: false,
      hasReceivedTickets: false,
    });
  });
});

describe('live train times', () => {
  const query = { market: 'uk-en', origin: 7015400 };

  // An answer can arrive and still report errors. It then counts as a failure with no trains,
  // although nothing was thrown.
  test.each([
    ['trains', { trains: ['9004'] }, { trains: ['9004'], error: false }],
    ['errors', { errors: ['none'] }, { trains: [], error: true }],
  ])('an answer with %s', async (_, data, expected) => {
    api.post.mockResolvedValue(answerWith(data));
    await store.dispatch(actions.requestRTTITrainTimes(query));
    expect(store.getState().rtti).toMatchObject({ ...expected, isRequestingTrainTimes: false });
  });

  test('a failure is returned, never thrown', async () => {
    const offline = new Error('offline');
    api.get.mockRejectedValue(offline);
    // `toBe` asks for the same error object, so the thunk must hand it on unwrapped. A caller has
    // to check the result, since `await` won't throw.
    expect(await store.dispatch(actions.requestRTTIStations('uk-en'))).toBe(offline);
    expect(store.getState().rtti).toMatchObject({ error: true, isRequestingStations: false });
  });

  // Each row lacks one of the two required fields. The thunk then returns null at once instead of
  // a promise, and the store never shows a request as running.
  test.each([[{ origin: 1 }], [{ market: 'uk-en' }]])('sends no request with only %j', part => {
    expect(store.dispatch(actions.requestRTTITrainTimes(part))).toBeNull();
    expect(store.getState().rtti.isRequestingTrainTimes).toBe(false);
  });

  test('a station chosen again moves to the front of the three most recent', () => {
    // `b` moves from second to first place while `a` and `c` keep their order. The list for
    // destinations isn't touched.
    store.dispatch(actions.setRTTIRecentStations(['a', 'b', 'c'], 'b', 'origin'));
    expect(store.getState().rtti.recentStations).toEqual({
      origin: ['b', 'a', 'c'],
      destination: [],
    });
  });
});

// `rw-en` has no country of its own in the first group, so it gets that group's first entry, GB.
test.each([
  ['uk-en', 'GB'],
  ['rw-en', 'GB'],
  ['be-fr', 'BE'],
  ['us-en', 'US'],
] as const)('the country of the market %s is %s', (locale, code) => {
  // Starts from a complete state in which only the market is replaced, since the thunk reads it
  // from the store.
  store = createStore({ ...store.getState(), locale: { locale } });
  store.dispatch(actions.setDefaultCountry());
  expect(store.getState().countryData.selectedCountry).toMatchObject({ code });
});

test('the countries are sorted by name, each once', () => {
  const names = store.getState().countryData.countryData[1]?.data.map(({ name }) => name) ?? [];
  expect(names).toHaveLength(206);
  // The set drops repeated names, so a duplicate would make the two lists differ in length. The
  // plain `sort` compares strings the same way as the `<` that ordered the list.
  expect(names).toEqual([...new Set(names)].sort());
  expect(names).toContain('Ivory coast');
});

test('only the reset with its blanks resets the older sign-in', () => {
  const signIn = { type: ACTION.LOGIN_SUCCESS, payload: { auth: { cid: '1' } } };
  store.dispatch(signIn);
  // The action type in use has a blank at either end. This one has none, so it matches no case and
  // the sign-in stays.
  store.dispatch({ type: 'AUTHENTICATION_RESET' });
  expect(store.getState().auth.authentication).toEqual({ cid: '1' });

  store.dispatch({ type: ' AUTHENTICATION_RESET ' });
  expect(store.getState().auth.authentication).toBeNull();
});

test('a failed sign-out is remembered only for a signed-in customer', () => {
  const fail = () => store.dispatch({ type: ACTION.REVOKE_TOKEN_FAILURE });
  // Nobody is signed in yet, so there is no sign-out to remember.
  fail();
  expect(store.getState().auth.failedToLogout).toBe(false);

  // Creates the authentication that the second failure needs to find.
  store.dispatch({ type: ACTION.TRANSFER_AUTH_TOKENS, payload: { cid: '1' } });
  fail();
  // The failure is remembered, yet the authentication is removed all the same.
  expect(store.getState().auth).toMatchObject({ failedToLogout: true, authentication: null });
});
