/*
 * Gives each market its table by joining a station list in its language with its own choice of
 * popular stations. Nothing is built until a market is asked for. From then on its callers share
 * the same objects, so a change made by one would reach the others.
 */
import type { StationTable } from '../state';
import { DUTCH } from './dutch';
import { ENGLISH_STATIONS } from './english';
import { FRENCH } from './french';
import { GERMAN } from './german';
import * as popular from './popular';
import { translateStations } from './translate';

/** Each list is created when it is first used, since a start needs only one market's stations. */
const once = <T>(make: () => T): (() => T) => {
  let made: T | undefined;
  // `make` would run again only after returning null or undefined, which no list here does.
  return () => (made ??= make());
};

const inGerman = once(() => translateStations(GERMAN));
/**
 * `be-fr` and `fr-fr` share this list, so asking for both translates it once.
 */
const inFrench = once(() => translateStations(FRENCH));
const inDutch = once(() => translateStations(DUTCH));

/**
 * One object for two markets: `uk-en` and `rw-en` yield the identical table.
 */
const british = once(() => ({
  stations: ENGLISH_STATIONS,
  popularStations: popular.BRITISH_POPULAR,
}));

/**
 * A map has no inherited keys, so a code such as `constructor` finds nothing.
 */
const tableOfMarket = new Map<string, () => StationTable>([
  ['uk-en', british],
  ['rw-en', british],
  [
    'us-en',
    once(() => ({ stations: ENGLISH_STATIONS, popularStations: popular.AMERICAN_POPULAR })),
  ],
  ['be-en', once(() => ({ stations: ENGLISH_STATIONS, popularStations: popular.BELGIAN_POPULAR }))],
  ['be-fr', once(() => ({ stations: inFrench(), popularStations: popular.BELGIAN_POPULAR }))],
  ['be-nl', once(() => ({ stations: inDutch(), popularStations: popular.BELGIAN_POPULAR }))],
  ['fr-fr', once(() => ({ stations: inFrench(), popularStations: popular.FRENCH_POPULAR }))],
  ['nl-nl', once(() => ({ stations: inDutch(), popularStations: popular.DUTCH_POPULAR }))],
  ['de-de', once(() => ({ stations: inGerman(), popularStations: popular.GERMAN_POPULAR }))],
]);

/** Unlike the store's slice, this doesn't fall back to another market for unknown codes. */
export const getVireoStationData = (market = 'rw-en'): StationTable | undefined =>
  tableOfMarket.get(market)?.();
