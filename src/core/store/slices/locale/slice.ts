import { createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import type { MarketCode } from '@/localisation/markets';

import { initialLocale } from './state';

const localeSlice = createSlice({
  name: 'locale',
  initialState: initialLocale,
  reducers: {
    /**
     * Dispatched only by `setLocale`, which changes everything else that depends on the market too.
     */
    updateLocaleState(state, { payload }: PayloadAction<MarketCode>) {
      state.locale = payload;
    },
  },
});

export const { updateLocaleState } = localeSlice.actions;

export default localeSlice.reducer;
