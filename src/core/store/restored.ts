import { createAction } from '@reduxjs/toolkit';

import type { RootState } from './rootState';

/** What the phone had saved. A key that couldn't be read is empty; one never saved is missing. */
export type SavedState = { [Key in keyof RootState]?: RootState[Key] | null };

/**
 * Lays the saved state over the present one. A reducer that makes its record anew for this action
 * has the last word on it.
 */
export const storeRestored = createAction<SavedState>('store/restored');
