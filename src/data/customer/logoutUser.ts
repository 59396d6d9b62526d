import { OfflineDialog } from '@/core/services/OfflineDialog';
import type { AppDispatch } from '@/core/store/access';
import type { RootState } from '@/core/store/rootState';
import { ACTION } from '@/core/store/vocabulary';
import { deleteUserCredentials, forgetCustomer } from '@/data/identity';
import { sessionEpoch } from '@/data/identity/sessionEpoch';
import { getCustomerId, signOutNote } from '@/data/identity/signOutNote';
import { sessionKeystore } from '@/platform/keystore';

const forgetForGood =
  () =>
  async (dispatch: AppDispatch): Promise<void> => {
    try {
      forgetCustomer();
      await signOutNote.remove(deleteUserCredentials());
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
    await dispatch(forgetForGood());
  };

/**
 * Nobody may see the data of a customer who signed out just before the app ended, or who closed the
 * tab of a browser. What can only be read later is forgotten then.
 */
export const completeSignOut =
  () =>
  async (dispatch: AppDispatch): Promise<void> => {
    if (sessionKeystore.mayHaveChangedHands()) {
      // After a reload nobody can tell any more, and this tab may close before all is removed.
      await signOutNote.write();
      forgetCustomer();
    }
    const epoch = sessionEpoch;
    const signedOut = await signOutNote.read();
    // Whoever has signed in meanwhile isn't meant.
    if (signedOut === null || epoch !== sessionEpoch) return;
    const customerId = getCustomerId();
    if (signedOut && customerId && customerId !== signedOut) await signOutNote.remove();
    else void dispatch(forgetForGood());
  };

export const logoutUser =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    if (getState().connectionState.isConnected) await dispatch(signOut());
    else OfflineDialog('logoutUser');
  };
