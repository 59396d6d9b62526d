/*
 * Keeps the stations offered for a journey: origin, destination and recent ones. The defaults come
 * from a market's station table, whose popular stations are matched to full stations by `uic`.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import { getVireoStationData } from '@/stations';
import type { PopularStation, Station, StationTable } from '@/stations';

import { initialBookingMagnet } from './state';
import type { RecentStation } from './state';

/** The most popular station for one end of a journey. */
function getDefaultStation(
  { stations, popularStations }: StationTable,
  end: PopularStation['type'],
): Station | null {
  // The first entry of this type wins, so the order of the table matters.
  const mostPopular = popularStations.find(({ type }) => type === end);
  return stations.find(({ uic }) => uic === mostPopular?.uic) ?? null;
}

const bookingMagnetSlice = createSlice({
  name: 'bookingMagnetVireo',
  initialState: initialBookingMagnet,
  reducers: {
    setDefaultStations(state, { payload: market }: PayloadAction<string>) {
      const table = getVireoStationData(market) ?? getVireoStationData();
      // Without a table for the market or a general one, the present stations stay. With a table,
      // an end without a match becomes null.
      if (!table) return;

      state.origin = getDefaultStation(table, 'ORIGIN');
      state.destination = getDefaultStation(table, 'DESTINATION');
    },
    updateRecentStations(state, { payload }: PayloadAction<RecentStation[]>) {
      state.recentStations = payload;
    },
  },
});

export const { setDefaultStations, updateRecentStations } = bookingMagnetSlice.actions;

export default bookingMagnetSlice.reducer;
