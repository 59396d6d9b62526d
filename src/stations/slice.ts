import { createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import type { StationDataState } from './state';
import { getVireoStationData } from './tables';

const nothingLoaded: StationDataState = { stations: [], popularStations: [] };

const stationDataSlice = createSlice({
  name: 'stationDataVireo',
  initialState: nothingLoaded,
  reducers: {
    /** A first start has no market yet: like every unknown code it gets the rest of the world's. */
    setStationData: (state, { payload: market }: PayloadAction<string>) =>
      getVireoStationData(market) ?? getVireoStationData('rw-en') ?? state,
  },
});

export const { setStationData } = stationDataSlice.actions;
export const stationDataReducer = stationDataSlice.reducer;
