/*
 * Builds the actions that choose stations, remember recent ones and follow the two requests. Those
 * made with `plainAction` carry their fields on the action itself, the others in `payload`, and
 * reducers have to read them accordingly.
 */
import { createAction } from '@reduxjs/toolkit';

import type { AppDispatch } from '../../access';
import { plainAction } from '../../plainAction';
import { ACTION } from '../../vocabulary';
import type { RttiDirection, RttiState } from './state';

export const changeStationSelection = plainAction(
  ACTION.CHANGING_RTTI_STATION_SELECTION,
  (value: number, direction: RttiDirection) => ({ value, direction }),
);

/** Not a thunk: the caller passes the store's dispatch. */
export function setRTTIStationSelect(
  { origin, destination }: RttiState['stationSelect'],
  dispatch: AppDispatch,
): void {
  // Two separate dispatches: between them the store holds the new origin with the previous
  // destination.
  dispatch(changeStationSelection(origin, 'origin'));
  dispatch(changeStationSelection(destination, 'destination'));
}

/** Newest first, each once, at most three. */
export const setRTTIRecentStations = plainAction(
  ACTION.SET_RTTI_RECENT_STATIONS,
  (recent: unknown[], station: unknown, direction: RttiDirection) => ({
    value: [station, ...recent.filter(other => other !== station).slice(0, 2)],
    direction,
  }),
);

export const requestingStations = createAction(ACTION.REQUESTING_RTTI_STATIONS);
export const requestingTrainTimes = createAction(ACTION.REQUESTING_RTTI_TRAIN_TIMES);
/**
 * Partial, because the reducer lays the payload over the state: fields left out keep their value.
 */
export const receivedStations = createAction<Partial<RttiState>>(ACTION.RECEIVED_RTTI_STATIONS);
export const receivedTrainTimes = createAction<Partial<RttiState>>(
  ACTION.RECEIVED_RTTI_TRAIN_TIMES,
);

export const requestStationsFailed = plainAction(
  ACTION.REQUEST_RTTI_STATIONS_FAILED,
  (err: unknown) => ({ err }),
);

export const requestTrainTimesFailed = plainAction(
  ACTION.REQUEST_RTTI_TRAIN_TIMES_FAILED,
  (err: unknown) => ({ err }),
);

/**
 * Carries a single train, unlike `receivedTrainTimes`, which carries a whole answer.
 */
export const addRttiDetails = createAction<unknown>(ACTION.ADD_RTTI_DETAILS);
