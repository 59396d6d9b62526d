/*
 * Keeps the list of recently chosen stations and selects those that can be shown. Both functions
 * compare stations by `uic` and return lists without changing the ones passed in.
 */
import type { RecentStation } from '@/core/store/slices/bookingMagnet/state';

import type { Station } from '../state';

const MAX_RECENT = 3;
const WEEK_MS = 7 * 24 * 60 * 60 * 1000;

type RecentStations = RecentStation[] | null | undefined;

type ShownRecentQuery = { recentStations: RecentStations; stations?: Station[] };

export function getFilteredRecentStations({
  recentStations,
  stations = [],
}: ShownRecentQuery): RecentStation[] {
  const offered = new Set(stations.map(({ uic }) => uic));
  return (recentStations ?? []).filter(({ station }) => offered.has(station.uic));
}

type AddedStation = {
  newStation: Station | null | undefined;
  /** Pass all stored stations, not only the visible ones, or the others would be lost. */
  recentStations?: RecentStations;
  now?: Date;
};

export function addRecentStation({
  newStation,
  recentStations,
  now = new Date(),
}: AddedStation): RecentStation[] {
  const earlier = recentStations ?? [];
  // Without a new station the earlier list is returned as it is, with no expiry renewed.
  if (!newStation) return earlier;

  const expiresAt = new Date(now.getTime() + WEEK_MS).toISOString();
  // The filter keeps the first entry of each code, so the new one replaces its older copy: London
  // added to Paris, London gives London, Paris. Duplicates go before the cut, or they would use up
  // one of the three places.
  const newestFirst = [{ expiresAt, station: newStation }, ...earlier];
  const codes = newestFirst.map(({ station }) => station.uic);
  return newestFirst
    .filter(({ station }, index) => codes.indexOf(station.uic) === index)
    .slice(0, MAX_RECENT);
}
