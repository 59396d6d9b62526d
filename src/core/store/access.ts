import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';

import type { RootState } from './rootState';

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;

type BoundStore = { getState: () => RootState; dispatch: AppDispatch };

let boundStore: BoundStore | undefined;

function theStore(): BoundStore {
  if (!boundStore) throw new Error('The store is used before it was created.');
  return boundStore;
}

/** Services must not import the store, so the store registers itself here. */
export function bindStore(store: BoundStore): void {
  boundStore = store;
}

export const getState = (): RootState => theStore().getState();

export const dispatch = ((action: UnknownAction) => theStore().dispatch(action)) as AppDispatch;

let save = async () => true;

export function bindSaving(saveNow: () => Promise<boolean>): void {
  save = saveNow;
}

/** Saves all changes at once, which otherwise waits for a quiet moment. Returns whether it worked. */
export const saveState = (): Promise<boolean> => save();
