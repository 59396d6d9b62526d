import { createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import { initialRewardBanner } from './state';

const rewardBannerSlice = createSlice({
  /** Shared with the bookings slice, which therefore must never get an action of this name. */
  name: 'bookingsVireo',
  initialState: initialRewardBanner,
  reducers: {
    setDismissedAtDiscountValue(state, { payload }: PayloadAction<{ discountValue: string }>) {
      state.dismissedAtDiscountValue = payload.discountValue;
    },
  },
});

export const { setDismissedAtDiscountValue } = rewardBannerSlice.actions;

export default rewardBannerSlice.reducer;
