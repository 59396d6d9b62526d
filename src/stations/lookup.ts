import { STATION_UIC_CODES } from '@/data/bookings/constants';

import type { Station } from './state';
import { getVireoStationData } from './tables';

type StationQuery = { uic: string | undefined; locale: string | undefined };

/**
 * Reads the market's table instead of the store, so that it works before the stations are loaded.
 */
export const getVireoStationByUic = ({ uic, locale }: StationQuery): Station | undefined =>
  locale ? getVireoStationData(locale)?.stations.find(station => station.uic === uic) : undefined;

type OdPair = { origin: number; destination: number };

const { london, paris, brussels, amsterdam } = STATION_UIC_CODES;

const defaultOdPairs = new Map<string, OdPair>([
  ['uk-en', { origin: london, destination: paris }],
  ['be-en', { origin: brussels, destination: london }],
  ['us-en', { origin: london, destination: paris }],
  ['fr-fr', { origin: paris, destination: london }],
  ['be-fr', { origin: brussels, destination: london }],
  ['nl-nl', { origin: amsterdam, destination: london }],
  ['be-nl', { origin: brussels, destination: london }],
  ['de-de', { origin: london, destination: paris }],
  ['rw-en', { origin: london, destination: paris }],
]);

/** The initial stations for live train times. A search starts with the popular stations instead. */
export const getDefaultOdPairs = (market: string): OdPair | undefined => defaultOdPairs.get(market);
