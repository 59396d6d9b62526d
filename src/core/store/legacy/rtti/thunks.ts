/*
 * Fetches stations and train times and reports the progress in the store. Each thunk raises its
 * loading flag first and then hands the running request to `settle`, together with the actions for
 * an answer and a failure. A failed request resolves with its error instead of rejecting, so
 * callers have to look at the result.
 */
import type { UnknownAction } from '@reduxjs/toolkit';

import { apiClient } from '@/data/clients/apiClient';
import type { ApiResponse } from '@/data/clients/apiClient';
import { ENDPOINTS } from '@/data/clients/endpoints';

import type { AppDispatch } from '../../access';
import { readAnswer } from '../../readAnswer';
import {
  addRttiDetails,
  receivedStations,
  receivedTrainTimes,
  requestingStations,
  requestingTrainTimes,
  requestStationsFailed,
  requestTrainTimesFailed,
} from './actions';
import type { RttiState } from './state';

/**
 * Uses the field names of the state, so an answer can be merged into it without mapping.
 */
type RttiAnswer = Partial<RttiState> & { errors?: unknown };

const getAddress = (path: string, market: string) =>
  `${ENDPOINTS.rtti.url}${ENDPOINTS.rtti.basePath}/${path}?market=${market}`;

/** Returns the response, or the error instead. */
async function settle(
  dispatch: AppDispatch,
  request: Promise<ApiResponse>,
  onAnswer: (answer: Partial<RttiState>) => UnknownAction,
  onFailure: (err: unknown) => UnknownAction,
): Promise<unknown> {
  let response: ApiResponse;
  try {
    response = await request;
  } catch (error) {
    dispatch(onFailure(error));
    return error;
  }
  try {
    const answer = readAnswer<RttiAnswer>(response);
    // A request can succeed and still answer with `errors`. These go to the failure action, while
    // the caller gets the response all the same.
    dispatch(answer.errors ? onFailure(answer.errors) : onAnswer(answer));
    return response;
  } catch (error) {
    return error;
  }
}

export const requestRTTIStations = (market: string) => (dispatch: AppDispatch) => {
  dispatch(requestingStations());
  return settle(
    dispatch,
    apiClient.get(getAddress('stations', market)),
    receivedStations,
    requestStationsFailed,
  );
};

type TrainTimesQuery = {
  market?: string;
  origin?: number;
  destination?: number;
  numbers?: string[];
  addToLatestBooking?: boolean;
};

export const requestRTTITrainTimes =
  ({ market, origin, destination, numbers = [], addToLatestBooking = false }: TrainTimesQuery) =>
  (dispatch: AppDispatch) => {
    // One end is enough: a market with only an origin passes. A market alone returns null before
    // anything is dispatched, so no loading flag is left raised. A station number of 0 counts as
    // missing.
    if (!market || (!origin && !destination)) return null;

    dispatch(requestingTrainTimes());
    return settle(
      dispatch,
      apiClient.post(getAddress('trains', market), { origin, destination, numbers }),
      answer =>
        addToLatestBooking && answer.trains
          ? addRttiDetails(answer.trains[0])
          : receivedTrainTimes(answer),
      requestTrainTimesFailed,
    );
  };
