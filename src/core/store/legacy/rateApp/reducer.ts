/*
 * Replaces the whole state with the payload, which therefore has to carry every field.
 */
import { createReducer } from '@reduxjs/toolkit';

import { didRateApp } from './actions';
import { initialRateApp } from './state';

export default createReducer(initialRateApp, builder =>
  builder.addCase(didRateApp, (_, { payload }) => payload),
);
