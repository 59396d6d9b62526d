import type { Middleware } from '@reduxjs/toolkit';

import { storeRestored } from '../restored';
import { updateRecentStations } from '../slices/bookingMagnet/slice';
import type { BookingMagnetState } from '../slices/bookingMagnet/state';

const getUnexpired = ({ recentStations }: BookingMagnetState, now: number) =>
  recentStations.filter(({ expiresAt }) => Date.parse(expiresAt) > now);

export const recentStationsMiddleware: Middleware = store => next => action => {
  const result = next(action);
  if (storeRestored.match(action) && action.payload.bookingMagnetVireo) {
    try {
      const unexpired = getUnexpired(action.payload.bookingMagnetVireo, Date.now());
      store.dispatch(updateRecentStations(unexpired));
    } catch {
      // Older versions didn't save this list.
    }
  }
  return result;
};
