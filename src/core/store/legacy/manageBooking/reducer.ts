/*
 * Collects what happened to a booking as one-way flags: each success action raises its own, and
 * only the two reset actions lower them again. Both resets go back to the initial state but carry
 * over the insured references, one of them leaving out a single reference. An exchange with
 * insurance changes only that list.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import { ACTION } from '../../vocabulary';
import { initialManageBooking } from './state';

/** What manage-booking pages used to report. Nothing reads it any more, but it is still saved. */
export default createReducer(initialManageBooking, builder =>
  builder
    .addCase(ACTION.CHANGE_SEATS_SUCCESS, state => {
      state.hasSeatsChanged = true;
    })
    .addCase(ACTION.UPGRADE_SUCCESS, state => {
      state.hasBookingUpgraded = true;
    })
    .addCase(ACTION.EXCHANGE_SUCCESS, (state, { payload }: PayloadAction<unknown>) => {
      state.hasBookingExchanged = true;
      // Kept exactly as the action brought it, and back to null on either reset.
      state.data = payload;
    })
    .addCase(
      ACTION.EXCHANGE_SUCCESS_WITH_INSURANCE,
      ({ pnrsWithInsurance }, { payload }: PayloadAction<{ pnr: string }>) => {
        // `includes` keeps each reference once: 'A' added to ['A'] leaves ['A']. The destructured
        // list is still an Immer draft, so `push` updates the state and nothing is returned.
        if (!pnrsWithInsurance.includes(payload.pnr)) pnrsWithInsurance.push(payload.pnr);
      },
    )
    .addCase(ACTION.ETAP_SUCCESS, state => {
      state.hasEtapSuccess = true;
    })
    .addCase(ACTION.MEAL_CHANGED, state => {
      state.hasMealChanged = true;
    })
    .addCase(
      ACTION.RESET_EXCHANGE_SUCCESS_WITH_INSURANCE,
      ({ pnrsWithInsurance }, { payload: pnr }: PayloadAction<string>) => ({
        ...initialManageBooking,
        pnrsWithInsurance: pnrsWithInsurance.filter(insured => insured !== pnr),
      }),
    )
    .addCase(ACTION.RESET_MANAGE_BOOKING, ({ pnrsWithInsurance }) => ({
      ...initialManageBooking,
      pnrsWithInsurance,
    })),
);
