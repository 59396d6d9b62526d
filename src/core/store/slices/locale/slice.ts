import { createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import type { MarketCode } from '@/localisation/markets';

import { initialLocale } from './state';

const localeSlice = createSlice({
  name: 'locale',
  initialState: initialLocale,
  reducers: {
    /** Only `setLocale` dispatches this: a market is more than its code. */
    updateLocaleState(state, { payload }: PayloadAction<MarketCode>) {
      state.locale = payload;
    },
  },
});

export const { updateLocaleState } = localeSlice.actions;

export default localeSlice.reducer;
