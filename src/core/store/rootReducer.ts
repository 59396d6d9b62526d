import { combineReducers } from '@reduxjs/toolkit';
import type { Reducer, UnknownAction } from '@reduxjs/toolkit';

import { reducers, STORE_KEYS } from './reducers';
import { storeReadLate, storeRestored } from './restored';
import type { LateRecords, SavedState } from './restored';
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

/** As if those records had been there from the start: what happened since happens to them too. */
function catchUp(state: RootState, { saved, since }: LateRecords): RootState {
  const initial = reduceAll(undefined, { type: 'store/initial' });
  const late = [storeRestored(saved), ...since].reduce<RootState>(rootReducer, initial);
  return Object.fromEntries(
    STORE_KEYS.map(key => [key, key in saved ? late[key] : state[key]]),
  ) as RootState;
}

/** Hands each action to all reducers, and settles what was saved once they have seen it. */
export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (state && storeReadLate.match(action)) return catchUp(state, action.payload);

  const reduced = reduceAll(state, action);
  return state && storeRestored.match(action)
    ? layOverAll(state, reduced, action.payload)
    : reduced;
}
