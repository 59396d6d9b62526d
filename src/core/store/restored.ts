import { createAction } from '@reduxjs/toolkit';
import type { UnknownAction } from '@reduxjs/toolkit';

import type { RootState } from './rootState';

/** What the phone had saved; null if there was nothing. Keys that can't be read yet are missing. */
export type SavedState = { [Key in keyof RootState]?: RootState[Key] | null };

/**
 * Merges the saved state into the present one, except where a reducer creates a new record for this
 * action.
 */
export const storeRestored = createAction<SavedState>('store/restored');

export type LateRecords = {
  saved: SavedState;
  /** The actions dispatched while they were missing. */
  since: UnknownAction[];
};

/** Restores records that could only be read after the app had started without them. */
export const storeReadLate = createAction<LateRecords>('store/readLate');
