/*
 * Tests the station rules against the real tables of the markets, not against made-up stations.
 * The stations used throughout are looked up once while the file loads, and the tests pass them to
 * the functions in different orders to show what decides the result. Expected counts and orders
 * therefore depend on the table data and may need updating with it.
 */
import { setTranslationsLocale } from '@/localisation';

import { getVireoStationByUic } from '../lookup';
import type { Station } from '../state';
import { getVireoStationData } from '../tables';
import { getDistance, getNearbyStations, getTextualUnit, isUsingImperial } from './distance';
import { addRecentStation, getFilteredRecentStations } from './recentStations';
import { getFilteredStations, getPopularStationsForType } from './selection';

const { stations = [], popularStations = [] } = getVireoStationData('uk-en') ?? {};

/**
 * Throws at once for an unknown code, so a change in the tables shows up as a clear message and
 * not as a failed comparison later.
 */
const find = (uic: string): Station => {
  const station = getVireoStationByUic({ uic, locale: 'uk-en' });
  if (!station) throw new Error(`no station ${uic}`);
  return station;
};

const london = find('7015400');
const paris = find('8727100');
const brussels = find('8814001');
const lille = find('8722326');
const basel = find('8500010');

describe('the stations on offer', () => {
  it('are all of them while the other end isn’t chosen', () => {
    const journey = { origin: london, destination: null };
    // `toBe` checks that the very same array comes back, not a filtered copy.
    expect(getFilteredStations({ stations, journey, type: 'ORIGIN' })).toBe(stations);
    expect(getFilteredStations({ stations, journey: undefined, type: 'DESTINATION' })).toBe(
      stations,
    );
  });

  it('follow the connections of the other end', () => {
    const toLille = getFilteredStations({
      stations,
      journey: { destination: lille },
      type: 'ORIGIN',
    });
    const fromBrussels = getFilteredStations({
      stations,
      journey: { origin: brussels },
      type: 'DESTINATION',
    });

    // The result keeps the order of the station table.
    expect(toLille).toEqual([brussels, london]);
    expect(fromBrussels).toHaveLength(24);
    expect(fromBrussels).not.toContain(lille);
  });

  it('are none if the other end has no connections', () => {
    // An end that is chosen but has no connections offers nothing, unlike an end that isn't
    // chosen, which offers everything.
    const journey = { origin: basel };
    expect(getFilteredStations({ stations, journey, type: 'DESTINATION' })).toEqual([]);
  });

  it('are sorted by popularity in the market, where they are available', () => {
    const offered = [brussels, london, paris];
    const popular = getPopularStationsForType({
      popularStations,
      stations: offered,
      type: 'DESTINATION',
    });
    // The order comes from the popular stations, not from `offered`, which starts with Brussels.
    expect(popular).toEqual([paris, brussels, london]);
    expect(getPopularStationsForType({ popularStations: null, stations, type: 'ORIGIN' })).toEqual(
      [],
    );
  });
});

describe('recent stations', () => {
  const now = new Date('2024-05-01T10:00:00Z');
  // Chooses the stations one after another, each time passing on the list so far. The start value
  // also covers a call without a station or a list, which gives an empty list.
  const choose = (...chosen: Station[]) =>
    chosen.reduce(
      (recentStations, newStation) => addRecentStation({ newStation, recentStations, now }),
      addRecentStation({ newStation: null }),
    );

  it('keep the last three, newest first, for a week', () => {
    // London moves back to the front when chosen again, giving London, Paris. Brussels and Lille
    // then come before it, and Paris drops out as the fourth.
    const recent = choose(london, paris, london, brussels, lille);
    expect(recent.map(({ station }) => station)).toEqual([lille, brussels, london]);
    expect(recent[0]?.expiresAt).toBe('2024-05-08T10:00:00.000Z');
  });

  it('show under the name they were chosen by, where they are available', () => {
    // The station is stored from the German table but offered from the British one. They match by
    // code, so the stored name is shown, while Basel is left out because it isn't offered.
    const cologne = getVireoStationByUic({ uic: '8015458', locale: 'de-de' });
    const recentStations = addRecentStation({ newStation: cologne, recentStations: choose(basel) });

    const shown = getFilteredRecentStations({ recentStations, stations: [find('8015458')] });
    expect(shown.map(({ station }) => station.name)).toEqual(['Köln Hbf']);
  });
});

describe('distances', () => {
  // The expected unit words below are English, so the translations have to be set first.
  beforeAll(() => setTranslationsLocale('en-GB'));

  const inLille = { latitude: 50.6365, longitude: 3.0635 };

  it('returns the three nearest stations, those without a position last', () => {
    const offered = [basel, paris, london, brussels, lille];
    const nearby = getNearbyStations({ stations: offered, location: inLille });

    expect(nearby.map(({ name }) => name)).toEqual([lille.name, brussels.name, paris.name]);
    // The position is a little under a kilometre from the station, and the pattern leaves the last
    // two digits open.
    expect(nearby[0]?.distance).toMatch(/^9\d\d meters$/);
    expect(
      getNearbyStations({ stations: [basel, paris], location: inLille }).map(({ name }) => name),
    ).toEqual([paris.name, basel.name]);
  });

  it('measures along the earth’s surface', () => {
    const query = { from: london.coordinates, to: paris.coordinates };
    // With 0 digits, `toBeCloseTo` allows a difference of less than 0.5. The miles follow from the
    // same distance: 343.7 / 1.609344 is about 213.6.
    expect(getDistance(query)).toBeCloseTo(343.7, 0);
    expect(getDistance({ ...query, showInMiles: true })).toBeCloseTo(213.6, 0);
  });

  it('are unknown without a position, and the number zero counts as none', () => {
    expect(getDistance({ from: undefined, to: paris.coordinates })).toBeNull();
    // Numeric zeros make the position unknown, so the list is empty instead of being sorted by
    // distance from that point.
    expect(getNearbyStations({ stations, location: { latitude: 0, longitude: 0 } })).toEqual([]);
  });

  // The rows cover both sides of the change of unit. 0.9996 is still below 1, so it is shown as
  // 999.6 rounded to 1000 meters, and 2.25 becomes 22.5, then 23, then 2.3.
  it.each([
    [0.4567, false, '457 meters'],
    [0.9996, false, '1000 meters'],
    [1, false, '1 kilometers'],
    [1.04, false, '1 kilometers'],
    [2.25, false, '2.3 kilometers'],
    [1234.56, false, '1234.6 kilometers'],
    [0.5, true, '880 yards'],
    [213.61, true, '213.6 miles'],
  ])('read %d (miles: %s) as "%s"', (distance, showInMiles, text) => {
    expect(getTextualUnit(distance, showInMiles)).toBe(text);
  });

  it('are in miles only where English is spoken outside Belgium', () => {
    const markets = ['uk-en', 'us-en', 'rw-en', 'be-en', 'fr-fr'];
    expect(markets.filter(isUsingImperial)).toEqual(['uk-en', 'us-en', 'rw-en']);
  });
});
