import { combineReducers } from '@reduxjs/toolkit';
import type { Reducer, UnknownAction } from '@reduxjs/toolkit';

import { bookingsReducer } from '@/data/bookings/slice';
import { updateUser } from '@/data/customer/actions';

import { mendTypes } from './fieldTypes';
import { reducers, STORE_KEYS } from './reducers';
import { storeReadLate, storeRestored } from './restored';
import type { LateRecords, SavedState } from './restored';
import type { RootState } from './rootState';

const reduceAll: Reducer<RootState> = combineReducers(reducers);

const initialState = reduceAll(undefined, { type: 'store/initial' });

function mendAll(saved: SavedState): SavedState {
  const present = STORE_KEYS.filter(key => saved[key]);
  return Object.fromEntries(present.map(key => [key, mendTypes(saved[key], initialState[key])]));
}

/** The app may have ended when the next customer was saved, but not yet that these bookings are gone. */
function withoutFormerBookings(state: RootState): RootState {
  const { account } = state.user;
  if (!account) return state;
  const bookingsVireo = bookingsReducer(state.bookingsVireo, updateUser({ data: account }));
  return { ...state, bookingsVireo };
}

function restore(state: RootState, saved: SavedState): RootState {
  const mended = mendAll(saved);
  const reduced = reduceAll(state, storeRestored(mended));
  const settled = STORE_KEYS.map(key => {
    const isSettledByReducer = reduced[key] !== state[key];
    // Merges one level deep: fields added in a newer version keep their initial value.
    const record = { ...reduced[key], ...mended[key] };
    return [key, isSettledByReducer || !mended[key] ? reduced[key] : record];
  });
  return withoutFormerBookings(Object.fromEntries(settled) as RootState);
}

/**
 * Replays the actions since the start on the records restored late, as if they had been there all
 * along.
 */
function catchUp(state: RootState, { saved, since }: LateRecords): RootState {
  const late = [storeRestored(saved), ...since].reduce<RootState>(rootReducer, initialState);
  const records = STORE_KEYS.map(key => [key, key in saved ? late[key] : state[key]]);
  return withoutFormerBookings(Object.fromEntries(records) as RootState);
}

/** Runs all reducers, and merges what was saved after they have handled the action. */
export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (state && storeRestored.match(action)) return restore(state, action.payload);
  if (state && storeReadLate.match(action)) return catchUp(state, action.payload);
  return reduceAll(state, action);
}
