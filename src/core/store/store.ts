import { configureStore } from '@reduxjs/toolkit';

import { storage } from '@/platform/storage';

import { bindSaving, bindStore } from './access';
import {
  customDimensionsMiddleware,
  hasLoggedInMiddleware,
  notificationRequestMiddleware,
  permissionsMiddleware,
  recentStationsMiddleware,
} from './middlewares';
import { restoreAndSave } from './persistence';
import type { Restore } from './persistence';
import { rootReducer } from './rootReducer';
import type { RootState } from './rootState';

/** These checks walk through the whole state on every action, and bookings are large. */
const WITHOUT_CHECKS = {
  serializableCheck: false,
  immutableCheck: false,
  actionCreatorCheck: false,
} as const;

export const createStore = (preloadedState?: RootState) =>
  configureStore({
    reducer: rootReducer,
    preloadedState,
    middleware: getDefaultMiddleware =>
      getDefaultMiddleware(WITHOUT_CHECKS).concat(
        // The first three tell the services before the reducers handle the action.
        permissionsMiddleware,
        hasLoggedInMiddleware,
        customDimensionsMiddleware,
        notificationRequestMiddleware,
        recentStationsMiddleware,
      ),
    devTools: __DEV__,
  });

export const store = createStore();
bindStore(store);

/** Restores what the last run saved, and saves changes from then on. */
export async function restoreStore(restore?: Restore): Promise<() => Promise<void>> {
  const { saveNow, untilRead, restoreRest } = await restoreAndSave(store, storage, restore);
  bindSaving(saveNow, untilRead);
  return restoreRest;
}
