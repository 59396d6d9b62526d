import type { PopularStation, Station } from '../state';

export type JourneyEnd = PopularStation['type'];

/** The journey in the search form when the selector opens. */
export type SearchJourney = { origin?: Station | null; destination?: Station | null };

type FilteredStationsQuery = {
  stations: Station[];
  journey: SearchJourney | undefined;
  type: JourneyEnd;
};

/**
 * Uses the other end's own list of connections, since not all connections are listed on both sides.
 */
export function getFilteredStations({ stations, journey, type }: FilteredStationsQuery): Station[] {
  const otherEnd = type === 'ORIGIN' ? journey?.destination : journey?.origin;
  if (!otherEnd) return stations;

  const connected = new Set(otherEnd.connectedStationUICs);
  return stations.filter(({ uic }) => connected.has(uic));
}

type PopularStationsQuery = {
  popularStations?: PopularStation[] | null;
  stations?: Station[];
  type: JourneyEnd;
};

export function getPopularStationsForType({
  popularStations,
  stations = [],
  type,
}: PopularStationsQuery): Station[] {
  return (popularStations ?? [])
    .filter(popular => popular.type === type)
    .flatMap(({ uic }) => stations.find(station => station.uic === uic) ?? []);
}
