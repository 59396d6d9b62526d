import { createAction } from '@reduxjs/toolkit';
import type { UnknownAction } from '@reduxjs/toolkit';

import type { RootState } from './rootState';

/** What the phone had saved: null where there is nothing. A key that can't be read yet is missing. */
export type SavedState = { [Key in keyof RootState]?: RootState[Key] | null };

/**
 * Lays the saved state over the present one. A reducer that makes its record anew for this action
 * has the last word on it.
 */
export const storeRestored = createAction<SavedState>('store/restored');

export type LateRecords = {
  saved: SavedState;
  /** All that has happened without them. */
  since: UnknownAction[];
};

/** Brings back what the phone could read only after the app had begun without it. */
export const storeReadLate = createAction<LateRecords>('store/readLate');
