import type { Station } from '@/stations';

/** A station with its distance, ready to be read. */
export type NearbyStation = Station & { distance: string };

type RecentStation = { station: Station };

export type StationListProps = {
  onPress: (station: Station) => void;
  recent?: readonly RecentStation[];
  stations?: readonly Station[];
  nearby?: readonly NearbyStation[];
  popularStations?: readonly Station[];
  search?: string;
};

export function StationList(_props: StationListProps) {
  return null;
}
