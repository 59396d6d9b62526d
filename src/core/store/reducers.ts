import { bookingsReducer } from '@/data/bookings/slice';
import user from '@/data/customer/slice';
import pdfs from '@/data/menus/slice';
import { stationDataReducer } from '@/stations';

import type { RootState } from './rootState';
import app from './slices/app/reducer';
import auth from './slices/auth/reducer';
import bookingMagnetVireo from './slices/bookingMagnet/slice';
import connectionState from './slices/connection/slice';
import countryData from './slices/countryData/reducer';
import launch from './slices/launch/slice';
import locale from './slices/locale/slice';
import loginSplash from './slices/loginSplash/slice';
import manageBooking from './slices/manageBooking/reducer';
import permissions from './slices/permissions/slice';
import rateApp from './slices/rateApp/reducer';
import retrieveBooking from './slices/retrieveBooking/reducer';
import rewardBanner from './slices/rewardBanner/slice';
import rtti from './slices/rtti/reducer';
import tickets from './slices/tickets/reducer';
import travelAlert from './slices/travelAlert/reducer';

/** One reducer for each key of `RootState`, in its order. */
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

export const STORE_KEYS = Object.keys(reducers) as StoreKey[];
