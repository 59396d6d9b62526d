import { logError } from '@/core/services/logError';
import { OfflineDialog } from '@/core/services/OfflineDialog';
import { saveState } from '@/core/store/access';
import type { AppDispatch } from '@/core/store/access';
import type { RootState } from '@/core/store/rootState';
import { ACTION } from '@/core/store/vocabulary';
import { resetAccountBookings } from '@/data/bookings/slice';
import { deleteUserCredentials, logout } from '@/data/identity';
import { atMost } from '@/platform/atMost';
import { urgentNotes } from '@/platform/storage';

import { updateUser } from './actions';

/** Holds the customer's id until nothing of their data is left. */
const SIGN_OUT = 'signOut';

/** Nobody has to stay signed in because the storage doesn't answer. */
const LONGEST_WRITE_MS = 1000;

const getCustomerId = ({ user, bookingsVireo }: RootState) =>
  user.account?.customerId ?? bookingsVireo.customerId;

async function removeNoteWhenSaved(): Promise<void> {
  if (await saveState()) await urgentNotes.remove(SIGN_OUT);
}

const forgetCustomer =
  () =>
  async (dispatch: AppDispatch): Promise<void> => {
    try {
      logout();
      dispatch(updateUser({ data: null }));
      dispatch(resetAccountBookings());
      await deleteUserCredentials();
      await atMost(LONGEST_WRITE_MS, removeNoteWhenSaved());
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
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    try {
      const note = urgentNotes.write(SIGN_OUT, getCustomerId(getState()) ?? '');
      await atMost(LONGEST_WRITE_MS, note);
    } catch (error) {
      // The phone may be full.
      logError('signOut', error);
    }
    await dispatch(forgetCustomer());
  };

/** Nobody may see the data of a customer who signed out just before the app ended. */
export const completeSignOut =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    const signedOut = await urgentNotes.read(SIGN_OUT);
    if (signedOut === null) return;
    const customerId = getCustomerId(getState());
    if (customerId && customerId !== signedOut) await urgentNotes.remove(SIGN_OUT);
    else void dispatch(forgetCustomer());
  };

export const logoutUser =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    if (getState().connectionState.isConnected) await dispatch(signOut());
    else OfflineDialog('logoutUser');
  };
