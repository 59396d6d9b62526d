/*
 * Keeps stations, trains and the chosen ends of the journey, with one loading flag for each kind
 * of request and one error flag for both. A request raises its loading flag, and its answer or
 * failure lowers it. Answers are spread last, so their fields win over the state's.
 */
import { createReducer } from '@reduxjs/toolkit';

import { storeRestored } from '../../restored';
import {
  changeStationSelection,
  receivedStations,
  receivedTrainTimes,
  requestingStations,
  requestingTrainTimes,
  requestStationsFailed,
  requestTrainTimesFailed,
  setRTTIRecentStations,
} from './actions';
import { initialRtti } from './state';

export default createReducer(initialRtti, builder =>
  builder
    // A new object, so that saved train times are dropped: they are outdated by the next start.
    .addCase(storeRestored, () => ({ ...initialRtti }))
    .addCase(receivedStations, (state, { payload }) => ({
      ...state,
      error: false,
      isRequestingStations: false,
      ...payload,
    }))
    .addCase(receivedTrainTimes, (state, { payload }) => ({
      ...state,
      error: false,
      isRequestingTrainTimes: false,
      ...payload,
    }))
    .addCase(requestingTrainTimes, state => {
      // An earlier error stays set while the request runs; receiving an answer clears it.
      state.isRequestingTrainTimes = true;
    })
    .addCase(requestingStations, state => {
      state.isRequestingStations = true;
    })
    .addCase(requestStationsFailed, state => {
      state.isRequestingStations = false;
      state.error = true;
    })
    .addCase(requestTrainTimesFailed, state => {
      state.isRequestingTrainTimes = false;
      state.error = true;
    })
    .addCase(changeStationSelection, (state, { value, direction }) => {
      state.stationSelect[direction] = value;
    })
    .addCase(setRTTIRecentStations, (state, { value, direction }) => {
      // The action brings the finished list: choosing C when [A, B, C] was stored gives [C, A, B].
      state.recentStations[direction] = value;
    }),
);
