import {
  getLaunchDarklyFeatureFlagValue,
  LaunchDarklyFeatureFlagKeysEnum,
} from '@/core/services/featureFlags';
import { getErrorMessage } from '@/core/services/logError';
import { dispatch } from '@/core/store/access';
import { SearchType } from '@/data/bookings/state';
import { fetchAccountBookings, fetchPaginatedBookingsDetails } from '@/data/bookings/thunks';
import { apolloClient, fromCustomerIdentity } from '@/data/clients';
import { updateUser } from '@/data/customer/actions';
import { CustomerDocument } from '@/data/customer/documents/customerIdentity.generated';
import { updateUserErrorCodes } from '@/data/customer/errorCodes';
import { loadDigitalCard } from '@/data/customer/refetchCustomer';
import { logIn, setUserCredentials } from '@/data/identity';
import type { UserCredentials } from '@/data/identity';
import { sessionEpoch } from '@/data/identity/sessionEpoch';
import { crashReports } from '@/platform/crashReports';

const FIRST_PAGE = { page: 1, limit: 10 };

/**
 * To store the customer is to sign her in, so it comes last: her screens open at that moment. Fails
 * with the first thing that goes wrong, and then nothing is stored.
 */
export async function signIn(credentials: UserCredentials): Promise<void> {
  await logIn(credentials);
  const { data, error } = await apolloClient.query({
    query: CustomerDocument,
    ...fromCustomerIdentity,
  });
  if (!data?.customer) throw error ?? new Error('The answer holds no customer.');

  const shouldSwitchAltura = await getLaunchDarklyFeatureFlagValue(
    LaunchDarklyFeatureFlagKeysEnum.UseICLPLoyaltySystem,
  );
  void setUserCredentials(credentials);
  dispatch(
    updateUser({ data: data.customer, error: updateUserErrorCodes(error), shouldSwitchAltura }),
  );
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
