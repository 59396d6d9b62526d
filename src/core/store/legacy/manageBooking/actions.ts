import { createAction } from '@reduxjs/toolkit';

import { ACTION } from '../../vocabulary';

export const setManageBookingChange = (type: string, payload: unknown) => ({ type, payload });

export const resetManageBookingChange = createAction(ACTION.RESET_MANAGE_BOOKING);

/** Takes the reference of the booking whose insurance no longer applies. */
export const resetExchangeBookingWithInsurance = createAction<string>(
  ACTION.RESET_EXCHANGE_SUCCESS_WITH_INSURANCE,
);
