/*
 * Keeps what the app remembers about its start in one flat object. Each reducer replaces a single
 * field with its payload and leaves the rest alone, so the actions can come in any order, and
 * repeating one changes nothing.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import { initialLaunch } from './state';

const launchSlice = createSlice({
  name: 'launch',
  initialState: initialLaunch,
  reducers: {
    setCacheCleared(state, { payload }: PayloadAction<boolean>) {
      state.cacheCleared = payload;
    },
    initialLoad(state, { payload }: PayloadAction<boolean>) {
      state.initial = payload;
    },
    setGDPRAccepted(state, { payload }: PayloadAction<boolean>) {
      state.GDPRAccepted = payload;
    },
    setWhatsNewViewed(state, { payload }: PayloadAction<string>) {
      state.whatsNewViewedVersion = payload;
    },
  },
});

export const { initialLoad, setCacheCleared, setGDPRAccepted, setWhatsNewViewed } =
  launchSlice.actions;

export default launchSlice.reducer;
