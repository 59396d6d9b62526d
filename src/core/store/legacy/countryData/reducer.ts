/*
 * Replaces the selected country as a whole and leaves the country lists alone.
 */
import { createReducer } from '@reduxjs/toolkit';

import { setCountry } from './actions';
import { initialCountryData } from './state';

export default createReducer(initialCountryData, builder =>
  builder.addCase(setCountry, (state, { payload }) => {
    state.selectedCountry = payload;
  }),
);
