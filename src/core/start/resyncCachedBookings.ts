import { setCacheCleared } from '@/core/store/slices/launch/slice';
import type { store as theStore } from '@/core/store/store';
import { getLatestBooking } from '@/data/bookings/selectors';
import { SearchType } from '@/data/bookings/state';
import { fetchBookingDetails, resyncAccountBookings } from '@/data/bookings/thunks';

/**
 * Once in the life of an installation the stored account bookings are listed anew, since an older
 * version may have left some behind. Tried again at each start until it has worked.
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
