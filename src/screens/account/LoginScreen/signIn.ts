import { dispatch } from '@/core/store/access';
import { SearchType } from '@/data/bookings/state';
import {
  fetchAccountBookings,
  fetchPaginatedBookingsDetails,
  loadMissingBookings,
} from '@/data/bookings/thunks';
import { updateUser } from '@/data/customer/actions';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { logIn, logout, setUserCredentials } from '@/data/identity';
import type { UserCredentials } from '@/data/identity';
import { sessionEpoch } from '@/data/identity/sessionEpoch';

const FIRST_PAGE = { page: 1, limit: 10 };

/**
 * Throws the first error, and then nobody is signed in. Returns false if another sign-in or a
 * sign-out happened meanwhile; the caller should then do nothing.
 */
export async function signIn(credentials: UserCredentials): Promise<boolean> {
  if (!(await logIn(credentials))) return false;
  const session = sessionEpoch;
  const { customer, error } = await refetchCustomer();
  if (session !== sessionEpoch) return false;
  if (!customer) {
    logout();
    dispatch(updateUser({ data: null }));
    throw error ?? new Error('The answer holds no customer.');
  }
  void setUserCredentials(credentials);
  return true;
}

/** Tries twice, since one failure among so many requests would leave the home tab without a trip. */
async function loadDetails(searchType: SearchType): Promise<void> {
  await dispatch(fetchPaginatedBookingsDetails({ searchType, ...FIRST_PAGE }));
  dispatch(loadMissingBookings());
}

/**
 * Loads the account's data onto the phone. By then the sign-in screen is closed, so failures show
 * where the data is missing.
 */
export async function loadAccount(): Promise<void> {
  const session = sessionEpoch;
  for (const searchType of [SearchType.UPCOMING_BOOKINGS, SearchType.PAST_BOOKINGS]) {
    await dispatch(fetchAccountBookings({ searchType }));
    if (session !== sessionEpoch) return;
    void loadDetails(searchType);
  }
}
