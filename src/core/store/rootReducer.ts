import { combineReducers } from '@reduxjs/toolkit';
import type { Reducer, UnknownAction } from '@reduxjs/toolkit';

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

function restore(state: RootState, saved: SavedState): RootState {
  const mended = mendAll(saved);
  const reduced = reduceAll(state, storeRestored(mended));
  const settled = STORE_KEYS.map(key => {
    const isSettledByReducer = reduced[key] !== state[key];
    // One level deep: a field that the saved record lacks, because it came later, keeps its value.
    const record = { ...reduced[key], ...mended[key] };
    return [key, isSettledByReducer || !mended[key] ? reduced[key] : record];
  });
  return Object.fromEntries(settled) as RootState;
}

/** As if those records had been there from the start: what happened since happens to them too. */
function catchUp(state: RootState, { saved, since }: LateRecords): RootState {
  const late = [storeRestored(saved), ...since].reduce<RootState>(rootReducer, initialState);
  return Object.fromEntries(
    STORE_KEYS.map(key => [key, key in saved ? late[key] : state[key]]),
  ) as RootState;
}

/** Hands each action to all reducers, and settles what was saved once they have seen it. */
export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (state && storeRestored.match(action)) return restore(state, action.payload);
  if (state && storeReadLate.match(action)) return catchUp(state, action.payload);
  return reduceAll(state, action);
}
