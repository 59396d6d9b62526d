/*
 * Each value replaces the one before, since the state has no other field to keep.
 */
import { createReducer } from '@reduxjs/toolkit';

import { setPNRSurname } from './actions';
import { initialRetrieveBooking } from './state';

export default createReducer(initialRetrieveBooking, builder =>
  builder.addCase(setPNRSurname, (_, { payload: pnrSurname }) => ({ pnrSurname })),
);
