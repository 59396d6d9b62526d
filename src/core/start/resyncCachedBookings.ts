import { setCacheCleared } from '@/core/store/slices/launch/slice';
import type { store as theStore } from '@/core/store/store';
import { getLatestBooking } from '@/data/bookings/selectors';
import { SearchType } from '@/data/bookings/state';
import { fetchBookingDetails, resyncAccountBookings } from '@/data/bookings/thunks';

/**
 * Lists the account's bookings again, once per installation, since older versions may have left
 * outdated ones. Retried at each start until it has worked.
 */
export async function resyncCachedBookings(store: typeof theStore): Promise<void> {
  if (store.getState().launch.cacheCleared) return;
  try {
    await store
      .dispatch(resyncAccountBookings({ searchType: SearchType.UPCOMING_BOOKINGS }))
      .unwrap();
    const latest = getLatestBooking(store.getState());
    if (latest) void store.dispatch(fetchBookingDetails(latest));
    store.dispatch(setCacheCleared(true));
  } catch (error) {
    console.log("Couldn't clear cached bookings", error);
  }
}
