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

type WaitForRecord = (key: keyof RootState) => Promise<void>;

let save = async () => true;
let waitForRecord: WaitForRecord = async () => {};

export function bindSaving(
  saveNow: () => Promise<boolean>,
  untilRead: WaitForRecord = async () => {},
): void {
  save = saveNow;
  waitForRecord = untilRead;
}

/**
 * Saves all changes at once, which otherwise waits for a quiet moment. Returns whether nothing older
 * is stored of a customer.
 */
export const saveState = (): Promise<boolean> => save();

/**
 * Resolves once the store has what was saved under this key. If that can't be read, it is tried again
 * for as long as it takes.
 */
export const untilRead: WaitForRecord = key => waitForRecord(key);
