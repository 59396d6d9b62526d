/*
 * Counts launches and records a time, both by changing Immer's draft of the state.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import { initialLoginSplash } from './state';

const loginSplashSlice = createSlice({
  name: 'loginSplash',
  initialState: initialLoginSplash,
  reducers: {
    incrementLaunchCount(state) {
      state.numberOfLaunches += 1;
    },
    updateLastSeenTime: {
      // The clock is read here, since a reducer must be pure: replaying the action stores the same
      // time again.
      prepare: () => ({ payload: new Date().toISOString() }),
      reducer(state, { payload }: PayloadAction<string>) {
        state.lastSeenTime = payload;
      },
    },
  },
});

export const { incrementLaunchCount, updateLastSeenTime } = loginSplashSlice.actions;

export default loginSplashSlice.reducer;
