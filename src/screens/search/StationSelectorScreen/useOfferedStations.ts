import { useMemo } from 'react';

import { useAppSelector } from '@/core/store/hooks';
import {
  getFilteredRecentStations,
  getFilteredStations,
  getPopularStationsForType,
} from '@/stations';
import type { JourneyEnd, SearchJourney } from '@/stations';

/** The stations available for one end of the journey, in the groups of the list. */
export function useOfferedStations(journey: SearchJourney | undefined, type: JourneyEnd) {
  const table = useAppSelector(state => state.stationDataVireo);
  const recentStations = useAppSelector(state => state.bookingMagnetVireo.recentStations);

  const stations = useMemo(
    () => getFilteredStations({ stations: table.stations, journey, type }),
    [table, journey, type],
  );
  // Choosing one of these empties the other end. A station without connections isn't on sale.
  const otherStations = useMemo(
    () => table.stations.filter(({ connectedStationUICs }) => connectedStationUICs.length > 0),
    [table],
  );
  const popularStations = useMemo(
    () => getPopularStationsForType({ popularStations: table.popularStations, stations, type }),
    [table, stations, type],
  );
  const recent = useMemo(
    () => getFilteredRecentStations({ recentStations, stations }),
    [recentStations, stations],
  );
  return { stations, otherStations, popularStations, recent };
}
