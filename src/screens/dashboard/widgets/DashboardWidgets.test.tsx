/*
 * Renders the dashboard's tiles with a real store and compares which ones appear, and in what
 * order, for a market and a travel state. The feature flags are replaced and switched off, so the
 * tiles that depend on them stay out. The addresses for attractions are tested by calling their
 * function directly, without rendering.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setLocale } from '@/core/store/actions/setLocale';
import { createStore } from '@/core/store/store';
import type { Leg } from '@/data/bookings/state';
import type { MarketCode } from '@/localisation';
import type { TravelState } from '@/screens/dashboard/rules/travelState';

import { aBooking } from '../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../simulator/samples/aLeg';
import { getAttractionsUrl } from './attractions';
import { DashboardWidgets } from './DashboardWidgets';

// Jest moves this call above the imports, so the widgets already get the replaced hook. The other
// exports stay real, because the widgets also read the flag keys from this module.
jest.mock('@/core/services/featureFlags', () => ({
  ...jest.requireActual('@/core/services/featureFlags'),
  useLaunchDarkly: () => ({ data: false, loading: false }),
}));

const toParis = aLeg();
/**
 * The way back is the same leg with its ends swapped, so outbound and inbound have different
 * destinations.
 */
const toLondon: Leg = { ...toParis, origin: toParis.destination, destination: toParis.origin };

const draw = (market: MarketCode, travelState: TravelState) => {
  const store = createStore();
  store.dispatch(setLocale(market));
  const details = aBooking({ outbound: [toParis], inbound: [toLondon] });
  const latestBooking = { pnr: 'NWTC42', lastName: 'Whitcombe', details, type: 'MANUAL' } as const;
  render(
    <Provider store={store}>
      <DashboardWidgets travelState={travelState} latestBooking={latestBooking} />
    </Provider>,
  );
  // The pattern allows only letters after the prefix, so an id with a second hyphen, such as
  // widget-digitalCard-Tier1, is left out. The prefix has 7 characters, so slice(7) turns
  // widget-taxi into taxi. The query throws when nothing matches, so at least one tile must be
  // drawn.
  return screen.getAllByTestId(/^widget-[a-zA-Z]+$/).map(({ props }) => props.testID.slice(7));
};

test.each<[MarketCode, TravelState, string[]]>([
  [
    'uk-en',
    { code: 'pre-travel', direction: 'outbound' },
    ['foodMenu', 'attractions', 'luggage', 'taxi', 'tessarineMagazine'],
  ],
  [
    'us-en',
    { code: 'pre-travel', direction: 'outbound' },
    ['foodMenu', 'attractions', 'luggage', 'tessarineMagazine'],
  ],
  ['fr-fr', { code: 'arrival', direction: 'outbound' }, ['attractions', 'tessarineMagazine']],
  ['uk-en', { code: '', direction: '' }, ['tessarineMagazine']],
])('in %s with %j there are %j', (market, travelState, tiles) => {
  expect(draw(market, travelState)).toEqual(tiles);
});

test('after the outbound journey the offers are for the destination, not for home', () => {
  draw('uk-en', { code: 'arrival', direction: 'outbound' });
  expect(screen.getByText('Paris')).toBeTruthy();
});

// The first two cities come from the station list in the locale's language. In the third case the
// given path replaces the city, and English becomes uk in the address.
test.each([
  ['8772319', 'fr-fr', undefined, '/fr/Lyon/'],
  ['8814001', 'be-nl', undefined, '/nl/Brussel/'],
  ['8711184', 'uk-en', 'paris/disneyland-r-paris-1-v', '/uk/paris/disneyland-r-paris-1-v/'],
])('the attractions of %s in %s are at %s', (uic, locale, cityNameUrl, path) => {
  const address = getAttractionsUrl(uic, locale, { cityNameUrl });
  expect(address).toContain(`${path}?aid=corvanta&cid=mobilewidget`);
});
