import type { Middleware } from '@reduxjs/toolkit';

import { storeReadLate, storeRestored } from '../restored';
import type { RootState } from '../rootState';
import { updateRecentStations } from '../slices/bookingMagnet/slice';

/** Drops the recent stations that have expired, as soon as the saved ones are in the store. */
export const recentStationsMiddleware: Middleware<unknown, RootState> = store => next => action => {
  const result = next(action);
  const isRestored =
    (storeRestored.match(action) && action.payload.bookingMagnetVireo) ||
    (storeReadLate.match(action) && action.payload.saved.bookingMagnetVireo);
  if (isRestored) {
    const { recentStations } = store.getState().bookingMagnetVireo;
    const isRecent = ({ expiresAt }: { expiresAt: string }) => Date.parse(expiresAt) > Date.now();
    try {
      store.dispatch(updateRecentStations(recentStations.filter(isRecent)));
    } catch {
      // A damaged entry must not end the start.
    }
  }
  return result;
};
