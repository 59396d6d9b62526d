/*
 * Turns a change of customer into a single call to the push service.
 */
import type { Middleware } from '@reduxjs/toolkit';

import { updateUser } from '@/data/customer/actions';
import { push } from '@/platform/push';

import type { RootState } from '../rootState';

/** Keeps the push service's contact in line with the signed-in customer. */
export const customDimensionsMiddleware: Middleware<unknown, RootState> =
  store => next => action => {
    if (updateUser.match(action)) {
      const customerId = action.payload.data?.customerId;
      // Compared before `next`, while the store still holds the previous customer; a repeated
      // update therefore sends nothing.
      if (customerId !== store.getState().user.account?.customerId) {
        if (customerId) push.identify(customerId);
        else push.reset();
      }
    }
    return next(action);
  };
