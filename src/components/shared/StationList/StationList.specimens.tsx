/*
 * Provides the station list's states for the gallery, using real entries of the uk-en station
 * table.
 */
import type { Specimen, Specimens } from '@/components/shared/StatesPage/specimens';
import { getVireoStationData } from '@/stations';
import type { Station } from '@/stations';

import { StationList } from './StationList';
import type { StationListProps } from './StationList';

const { stations = [] } = getVireoStationData('uk-en') ?? {};
/**
 * Chosen by position: the first entry serves as the recent station, the next four as the others.
 * With an empty table `aachen` is undefined.
 */
const [aachen, ...others] = stations.slice(0, 5);
/**
 * Sorts a copy, because `sort` works in place and would reorder the shared station table.
 */
const longest = [...stations].sort((one, other) => other.name.length - one.name.length).slice(0, 1);

const withDistance = (distance: string) => (station: Station) => ({ ...station, distance });

const draw = (state: Partial<StationListProps>): Specimen => ({
  isWide: true,
  // `state` comes last, so a specimen can replace the empty press handler.
  Draw: () => <StationList onPress={() => {}} {...state} />,
});

export const specimens: Specimens = {
  'all sections': draw({
    nearby: others.slice(0, 2).map(withDistance('12.4 km')),
    recent: aachen && [{ station: aachen, expiresAt: '' }],
    popularStations: stations.filter(({ city }) => city === 'Paris').slice(0, 2),
    stations: others,
  }),
  search: draw({ stations, search: 'liege' }),
  'a long name': draw({ nearby: longest.map(withDistance('1293.4 km')) }),
};
