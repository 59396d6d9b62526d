/*
 * Gathers the reducers of all parts of the store in one object, from which `combineReducers`
 * builds the root reducer. The same keys decide which records are restored, since `STORE_KEYS` is
 * derived from this object and needs no upkeep of its own.
 */
import { bookingsReducer } from '@/data/bookings/slice';
import user from '@/data/customer/slice';
import pdfs from '@/data/menus/slice';
import { stationDataReducer } from '@/stations';

import auth from './legacy/auth/reducer';
import countryData from './legacy/countryData/reducer';
import manageBooking from './legacy/manageBooking/reducer';
import rateApp from './legacy/rateApp/reducer';
import retrieveBooking from './legacy/retrieveBooking/reducer';
import rtti from './legacy/rtti/reducer';
import tickets from './legacy/tickets/reducer';
import travelAlert from './legacy/travelAlert/reducer';
import type { RootState } from './rootState';
import app from './slices/app/reducer';
import bookingMagnetVireo from './slices/bookingMagnet/slice';
import connectionState from './slices/connection/slice';
import launch from './slices/launch/slice';
import locale from './slices/locale/slice';
import loginSplash from './slices/loginSplash/slice';
import permissions from './slices/permissions/slice';
import rewardBanner from './slices/rewardBanner/slice';

/** One reducer for each key of `RootState`, in the same order. */
export const reducers = {
  permissions,
  launch,
  auth,
  user,
  bookingsVireo: bookingsReducer,
  bookingMagnetVireo,
  stationDataVireo: stationDataReducer,
  manageBooking,
  connectionState,
  locale,
  tickets,
  rateApp,
  app,
  countryData,
  rtti,
  pdfs,
  retrieveBooking,
  travelAlert,
  loginSplash,
  rewardBanner,
};

export type StoreKey = keyof RootState;

/**
 * `Object.keys` is typed as `string[]`, hence the cast. It holds only while `reducers` has exactly
 * the keys of `RootState`: restoring rebuilds the state from this list, so a key that is absent
 * here would drop out of it.
 */
export const STORE_KEYS = Object.keys(reducers) as StoreKey[];
