/*
 * Checks the store's station slice beside the direct lookups. The slice replaces an unknown market
 * by the rest of the world, while the lookups find nothing for one, so both behaviours are pinned
 * here.
 */
import {
  getDefaultOdPairs,
  getVireoStationByUic,
  getVireoStationData,
  setStationData,
  stationDataReducer,
} from '.';

const load = (market: string) => stationDataReducer(undefined, setStationData(market));

describe('the stations in the store', () => {
  it('are those of the market, in its language', () => {
    expect(load('de-de')).toEqual(getVireoStationData('de-de'));
  });

  // Codes are matched exactly, so capitals don't count. `constructor` would be found on a plain
  // object through its prototype.
  it.each(['', 'UK-EN', 'constructor'])('are those of the rest of the world for "%s"', market => {
    expect(load(market)).toEqual(getVireoStationData('rw-en'));
  });
});

describe('looking up a station', () => {
  it.each([
    ['8015458', 'de-de', 'Köln Hbf', 'Köln', 'Deutschland'],
    ['8015458', 'uk-en', 'Cologne Hbf', 'Cologne', 'Germany'],
    ['8727100', 'nl-nl', 'Paris Gare du Nord', 'Parijs', 'Frankrijk'],
    ['8010316', 'be-fr', 'Duisburg Hbf', 'Duisbourg', 'Allemagne'],
    ['8500010', 'us-en', 'Basel', 'Basel', null],
  ])('finds %s in %s', (uic, locale, name, city, country) => {
    expect(getVireoStationByUic({ uic, locale })).toMatchObject({ name, city, country });
  });

  it.each([
    ['no market is chosen yet', { uic: '8727100', locale: '' }],
    ['the code stands for any Dutch station', { uic: '84666666', locale: 'uk-en' }],
    ['the code is missing', { uic: undefined, locale: 'uk-en' }],
  ])('finds nothing when %s', (_reason, query) => {
    expect(getVireoStationByUic(query)).toBeUndefined();
  });

  it('doesn’t fall back to another market', () => {
    // Only an omitted market takes the default `rw-en`; an empty text is looked up as it is.
    // `toBe` holds below because both markets share one table object.
    expect(getVireoStationData('')).toBeUndefined();
    expect(getVireoStationData()).toBe(getVireoStationData('uk-en'));
  });
});

it('live train times start with Belgium’s default journey to London', () => {
  // Numbers here, though the tables hold texts. A search from Belgium starts with 8727100 as its
  // destination instead.
  expect(getDefaultOdPairs('be-en')).toEqual({ origin: 8814001, destination: 7015400 });
});
