/*
 * Checks the hand-kept station data of every market for slips that the types can't catch. One
 * block runs for each market code and compares its table with the British one; the tests after it
 * cover the connections and the default journeys.
 */
import { MarketCode } from '@/localisation/markets';

import { getVireoStationData } from '.';

const tableOf = (market: string) => {
  // Runs while the tests are being collected, so a market without a table stops the file early
  // with its code in the message.
  const table = getVireoStationData(market);
  if (!table) throw new Error(`${market} has no stations`);
  return table;
};

/**
 * `map` makes a new array, so sorting the result leaves the shared table as it is.
 */
const codesOf = (market: string) => tableOf(market).stations.map(({ uic }) => uic);

describe.each(Object.values(MarketCode))('the stations of %s', market => {
  const { stations, popularStations } = tableOf(market);
  const codes = new Set(codesOf(market));

  // Translation silently drops codes that the English list lacks, which the length reveals. With
  // one duplicate, 133 entries would give only 132 codes and fail the second check.
  it('are the 133 stations of every market, without duplicates', () => {
    expect(stations).toHaveLength(133);
    expect([...codes].sort()).toEqual(codesOf('uk-en').sort());
  });

  it('are sorted by the code units of their names', () => {
    const names = stations.map(({ name }) => name);
    // `sort` compares code units by default.
    expect(names).toEqual([...names].sort());
  });

  it('all have a country name, except the one in Switzerland', () => {
    // A country code missing from a language's `countries` becomes null and would show up here.
    const nameless = stations.filter(({ country }) => !country);
    expect(nameless.map(({ uic, countryCode }) => [uic, countryCode])).toEqual([
      ['8500010', 'CHE'],
    ]);
  });

  it('are popular only if they exist, origins first, once for each end', () => {
    const types = popularStations.map(({ type }) => type);
    // The type is part of the key because a station may be both an origin and a destination.
    const entries = popularStations.map(({ uic, type }) => `${type} ${uic}`);

    expect(popularStations.filter(({ uic }) => !codes.has(uic))).toEqual([]);
    // ORIGIN sorts after DESTINATION, so the reversed order puts origins first.
    expect(types).toEqual([...types].sort().reverse());
    expect(new Set(entries).size).toBe(entries.length);
  });
});

it('stations are connected both ways, except for one pair', () => {
  // One market is enough, since translation copies the connections unchanged.
  const { stations } = tableOf('uk-en');
  const connections = new Map(stations.map(station => [station.uic, station.connectedStationUICs]));

  const oneWay = stations.flatMap(({ uic, connectedStationUICs }) =>
    connectedStationUICs
      .filter(other => !connections.get(other)?.includes(uic))
      .map(other => [uic, other]),
  );

  // 8722326 lists 8814001, but not the other way round.
  expect(oneWay).toEqual([['8722326', '8814001']]);
});

it.each([
  ['uk-en', '7015400', '8727100'],
  ['us-en', '7015400', '8727100'],
  ['rw-en', '7015400', '8727100'],
  ['be-en', '8814001', '8727100'],
  ['be-fr', '8814001', '8727100'],
  ['be-nl', '8814001', '8727100'],
  ['fr-fr', '8727100', '7015400'],
  ['nl-nl', '8400058', '8727100'],
  ['de-de', '8015458', '8727100'],
])('starts a search in %s from %s to %s', (market, origin, destination) => {
  const { popularStations } = tableOf(market);
  expect(popularStations.find(({ type }) => type === 'ORIGIN')?.uic).toBe(origin);
  expect(popularStations.find(({ type }) => type === 'DESTINATION')?.uic).toBe(destination);
});
