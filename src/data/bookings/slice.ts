import { createSlice } from '@reduxjs/toolkit';

import { initialBookingsState } from './state';

const slice = createSlice({
  name: 'bookingsVireo',
  initialState: initialBookingsState,
  reducers: {},
});

export const bookingsReducer = slice.reducer;
