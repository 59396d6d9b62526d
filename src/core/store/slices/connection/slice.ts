/*
 * Keeps a single flag about the connection. The action's boolean replaces the old value, and an
 * equal one leaves the state object as it was.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import { initialConnection } from './state';

const connectionSlice = createSlice({
  name: 'connection',
  initialState: initialConnection,
  reducers: {
    updateConnectionStatus(state, { payload }: PayloadAction<boolean>) {
      state.isConnected = payload;
    },
  },
});

export const { updateConnectionStatus } = connectionSlice.actions;

export default connectionSlice.reducer;
