import { OfflineDialog } from '@/core/services/OfflineDialog';
import type { AppDispatch } from '@/core/store/access';
import type { RootState } from '@/core/store/rootState';
import { ACTION } from '@/core/store/vocabulary';
import { resetAccountBookings } from '@/data/bookings/slice';
import { deleteUserCredentials, logout } from '@/data/identity';

import { updateUser } from './actions';

/**
 * Removes all of the customer's data from this phone, except bookings added by hand. Works offline.
 */
export const signOut =
  () =>
  async (dispatch: AppDispatch): Promise<void> => {
    try {
      logout();
      dispatch(updateUser({ data: null }));
      dispatch(resetAccountBookings());
      await deleteUserCredentials();
    } catch {
      dispatch({ type: ACTION.REVOKE_TOKEN_FAILURE });
    }
  };

export const logoutUser =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    if (getState().connectionState.isConnected) await dispatch(signOut());
    else OfflineDialog('logoutUser');
  };
