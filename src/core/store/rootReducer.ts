import { combineReducers } from '@reduxjs/toolkit';
import type { Reducer } from '@reduxjs/toolkit';

import { reducers, STORE_KEYS } from './reducers';
import { storeRestored } from './restored';
import type { SavedState } from './restored';
import type { RootState } from './rootState';

const reduceAll: Reducer<RootState> = combineReducers(reducers);

const isPlainRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** One level deep: a field that the saved record lacks, because it came later, keeps its value. */
const layOver = (current: unknown, saved: unknown): unknown =>
  isPlainRecord(current) && isPlainRecord(saved) ? { ...current, ...saved } : saved;

function layOverAll(before: RootState, reduced: RootState, saved: SavedState): RootState {
  const settled = STORE_KEYS.map(key => {
    const isSettledByReducer = reduced[key] !== before[key];
    const keeps = isSettledByReducer || saved[key] == null;
    return [key, keeps ? reduced[key] : layOver(reduced[key], saved[key])];
  });
  return Object.fromEntries(settled) as RootState;
}

/** Hands each action to all reducers, and settles what was saved once they have seen it. */
export const rootReducer: Reducer<RootState> = (state, action) => {
  const reduced = reduceAll(state, action);
  return state && storeRestored.match(action)
    ? layOverAll(state, reduced, action.payload)
    : reduced;
};
