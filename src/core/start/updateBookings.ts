import type { store as theStore } from '@/core/store/store';
import {
  cleanUnloadedBookings,
  moveUpcomingToPast,
  removeSampleBooking,
} from '@/data/bookings/slice';
import { SearchType } from '@/data/bookings/state';
import { fetchAccountBookings, fetchPaginatedBookingsDetails } from '@/data/bookings/thunks';
import { getUserToken } from '@/data/identity';

import { attempt } from './attempt';
import { resyncCachedBookings } from './resyncCachedBookings';

const FIRST_UPCOMING_PAGE = { searchType: SearchType.UPCOMING_BOOKINGS, page: 1 };

/** Brings the list of stored bookings up to date, in this order, however long the network takes. */
export async function updateBookings(store: typeof theStore, isSignedIn: boolean): Promise<void> {
  await resyncCachedBookings(store);
  await attempt('tidy bookings', () => {
    store.dispatch(cleanUnloadedBookings());
    // The app may have ended while the design gallery showed it.
    store.dispatch(removeSampleBooking());
    store.dispatch(moveUpcomingToPast());
  });
  if (isSignedIn) {
    await attempt('customer token', getUserToken);
    await store.dispatch(fetchAccountBookings(FIRST_UPCOMING_PAGE));
  }
}

export const loadUpcomingDetails = (store: typeof theStore) =>
  store.dispatch(fetchPaginatedBookingsDetails(FIRST_UPCOMING_PAGE));
