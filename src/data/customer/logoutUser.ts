import { OfflineDialog } from '@/core/services/OfflineDialog';
import type { AppDispatch } from '@/core/store/access';
import type { RootState } from '@/core/store/rootState';
import { ACTION } from '@/core/store/vocabulary';
import { resetAccountBookings } from '@/data/bookings/slice';
import { deleteUserCredentials, logout } from '@/data/identity';
import { getCustomerId, signOutNote } from '@/data/identity/signOutNote';

import { updateUser } from './actions';

const forgetCustomer =
  () =>
  async (dispatch: AppDispatch): Promise<void> => {
    try {
      logout();
      dispatch(updateUser({ data: null }));
      dispatch(resetAccountBookings());
      await deleteUserCredentials();
      await signOutNote.remove();
    } catch {
      dispatch({ type: ACTION.REVOKE_TOKEN_FAILURE });
    }
  };

/**
 * Removes all of the customer's data from this phone, except bookings added by hand. Works offline.
 * If the app ends meanwhile, the next start completes it.
 */
export const signOut =
  () =>
  async (dispatch: AppDispatch): Promise<void> => {
    await signOutNote.write();
    await dispatch(forgetCustomer());
  };

/** Nobody may see the data of a customer who signed out just before the app ended. */
export const completeSignOut =
  () =>
  async (dispatch: AppDispatch): Promise<void> => {
    const signedOut = await signOutNote.read();
    if (signedOut === null) return;
    const customerId = getCustomerId();
    if (customerId && customerId !== signedOut) await signOutNote.remove();
    else void dispatch(forgetCustomer());
  };

export const logoutUser =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    if (getState().connectionState.isConnected) await dispatch(signOut());
    else OfflineDialog('logoutUser');
  };
