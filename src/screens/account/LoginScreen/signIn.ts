import { getErrorMessage } from '@/core/services/logError';
import { dispatch } from '@/core/store/access';
import { SearchType } from '@/data/bookings/state';
import { fetchAccountBookings, fetchPaginatedBookingsDetails } from '@/data/bookings/thunks';
import { loadDigitalCard, refetchCustomer } from '@/data/customer/refetchCustomer';
import { logIn, setUserCredentials } from '@/data/identity';
import type { UserCredentials } from '@/data/identity';
import { sessionEpoch } from '@/data/identity/sessionEpoch';
import { crashReports } from '@/platform/crashReports';

const FIRST_PAGE = { page: 1, limit: 10 };

/** Fails with the first thing that goes wrong, and then nothing is stored. */
export async function signIn(credentials: UserCredentials): Promise<void> {
  await logIn(credentials);
  const { customer, error } = await refetchCustomer();
  if (!customer) throw error ?? new Error('The answer holds no customer.');
  void setUserCredentials(credentials);
}

async function loadCardImage(): Promise<void> {
  try {
    await loadDigitalCard();
  } catch (error) {
    crashReports.captureError(error instanceof Error ? error : new Error(getErrorMessage(error)));
  }
}

/**
 * Fills the phone with what the account holds. The sign-in screen is closed by then, so nothing here
 * needs it, and a failure shows where its part is missing.
 */
export async function loadAccount(): Promise<void> {
  const session = sessionEpoch;
  for (const searchType of [SearchType.UPCOMING_BOOKINGS, SearchType.PAST_BOOKINGS]) {
    await dispatch(fetchAccountBookings({ searchType }));
    if (session !== sessionEpoch) return;
    void dispatch(fetchPaginatedBookingsDetails({ searchType, ...FIRST_PAGE }));
  }
  void loadCardImage();
}
