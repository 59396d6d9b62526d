import { STATION_UIC_CODES } from '@/data/bookings/constants';

import type { Station } from './state';
import { getVireoStationData } from './tables';

type StationQuery = { uic: string | undefined; locale: string | undefined };

/** Reads the market's table, not the store, so it answers before the stations are loaded too. */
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

/** The ends that live train times start with; a search starts with the popular stations. */
export const getDefaultOdPairs = (market: string): OdPair | undefined => defaultOdPairs.get(market);
