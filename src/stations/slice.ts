import { createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import type { StationDataState } from './state';
import { getVireoStationData } from './tables';

const nothingLoaded: StationDataState = { stations: [], popularStations: [] };

const stationDataSlice = createSlice({
  name: 'stationDataVireo',
  initialState: nothingLoaded,
  reducers: {
    /**
     * At the first start there is no market yet. Like any unknown code, that gives the stations of
     * the rest of the world.
     */
    setStationData: (state, { payload: market }: PayloadAction<string>) =>
      getVireoStationData(market) ?? getVireoStationData('rw-en') ?? state,
  },
});

export const { setStationData } = stationDataSlice.actions;
export const stationDataReducer = stationDataSlice.reducer;
