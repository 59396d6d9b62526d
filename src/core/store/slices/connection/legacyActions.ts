/*
 * Takes action types from a shared vocabulary: one action is dispatched at once with whatever
 * payload it gets, the other two are creators whose actions the caller dispatches.
 */
import { createAction } from '@reduxjs/toolkit';

import type { AppDispatch } from '../../access';
import { ACTION } from '../../vocabulary';

export function connectionState(payload: unknown, dispatch: AppDispatch): void {
  dispatch({ type: ACTION.CHANGE_CONNECTION_STATUS, payload });
}

export const authRefreshFailedShowLoginAction = createAction(ACTION.AUTH_REFRESH_FAILED_SHOW_LOGIN);

export const authRefreshFailedShowLoginCompletedAction = createAction(
  ACTION.AUTH_REFRESH_FAILED_SHOW_LOGIN_COMPLETED,
);
