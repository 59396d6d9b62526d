/*
 * Checks what a change of market leaves in the store, and where a search starts in each market.
 * The flag service is mocked, which lets the first test see the state at the moment the flags are
 * updated.
 */
import { updateLaunchDarklyContext } from '@/core/services/featureFlags';
import { getCurrentLocale } from '@/localisation';

import { bindStore, getState } from '../access';
import { setDefaultStations } from '../slices/bookingMagnet/slice';
import { createStore } from '../store';
import { setLocale } from './setLocale';

jest.mock('@/core/services/featureFlags', () => ({ updateLaunchDarklyContext: jest.fn() }));

test('a new market changes texts, stations, search and flags, the flags last', () => {
  const store = createStore();
  // The mock reads the state through the binding, which has to point to this test's store.
  bindStore(store);
  const marketOfFlags: string[] = [];
  jest.mocked(updateLaunchDarklyContext).mockImplementation(async () => {
    // Notes the market during the call. If the flags were updated before the market code, the
    // second entry would still be `uk-en`.
    marketOfFlags.push(getState().locale.locale);
  });
  store.dispatch(setLocale('uk-en'));
  store.dispatch(setLocale('fr-fr'));

  const { bookingMagnetVireo, rtti, stationDataVireo } = store.getState();
  expect(getCurrentLocale()).toBe('fr-FR');
  expect(bookingMagnetVireo.origin?.uic).toBe('8727100');
  expect(bookingMagnetVireo.destination?.uic).toBe('7015400');
  // `toContain` compares by identity, so the origin must be the very object from the station list.
  expect(stationDataVireo.stations).toContain(bookingMagnetVireo.origin);
  // Live trains take the codes as numbers, the search as strings.
  expect(rtti.stationSelect).toEqual({ origin: 8727100, destination: 7015400 });
  expect(marketOfFlags).toEqual(['uk-en', 'fr-fr']);
});

// A market that isn't known starts from London. The name is compared only in the rows that give
// one.
test.each([
  ['', '7015400', "London St Pancras Int'l"],
  ['anything else', '7015400', "London St Pancras Int'l"],
  ['de-de', '8015458', undefined],
  ['be-nl', '8814001', undefined],
])('a search in the market "%s" starts from %s', (market, uic, name) => {
  const store = createStore();
  store.dispatch(setDefaultStations(market));

  const { origin, destination } = store.getState().bookingMagnetVireo;
  expect(origin).toMatchObject(name ? { uic, name } : { uic });
  expect(destination?.uic).toBe('8727100');
});
