import { createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import { initialRewardBanner } from './state';

const rewardBannerSlice = createSlice({
  /** The bookings slice handles this action too, so it must never define one of the same name. */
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
