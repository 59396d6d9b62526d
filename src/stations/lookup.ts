import type { Station } from './state';
import { getVireoStationData } from './tables';

type StationQuery = { uic: string | undefined; locale: string | undefined };

/** Reads the market's table, not the store, so it answers before the stations are loaded too. */
export const getVireoStationByUic = ({ uic, locale }: StationQuery): Station | undefined =>
  locale ? getVireoStationData(locale)?.stations.find(station => station.uic === uic) : undefined;

type OdPair = { origin: number; destination: number };

const LONDON = 7015400;
const PARIS = 8727100;
const BRUSSELS = 8814001;
const AMSTERDAM = 8400058;

const defaultOdPairs = new Map<string, OdPair>([
  ['uk-en', { origin: LONDON, destination: PARIS }],
  ['be-en', { origin: BRUSSELS, destination: LONDON }],
  ['us-en', { origin: LONDON, destination: PARIS }],
  ['fr-fr', { origin: PARIS, destination: LONDON }],
  ['be-fr', { origin: BRUSSELS, destination: LONDON }],
  ['nl-nl', { origin: AMSTERDAM, destination: LONDON }],
  ['be-nl', { origin: BRUSSELS, destination: LONDON }],
  ['de-de', { origin: LONDON, destination: PARIS }],
  ['rw-en', { origin: LONDON, destination: PARIS }],
]);

/** The ends that live train times start with; a search starts with the popular stations. */
export const getDefaultOdPairs = (market: string): OdPair | undefined => defaultOdPairs.get(market);
