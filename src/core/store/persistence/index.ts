import type { Store, UnknownAction } from '@reduxjs/toolkit';

import { atMost } from '@/platform/atMost';
import type { KeyValueStorage } from '@/platform/storage/contract';

import { STORE_KEYS } from '../reducers';
import type { StoreKey } from '../reducers';
import { storeReadLate, storeRestored } from '../restored';
import type { SavedState } from '../restored';
import { rootReducer } from '../rootReducer';
import type { RootState } from '../rootState';
import { saveChanges } from './saveChanges';
import { readKey } from './savedCopy';

const FIRST_PAUSE_MS = 100;
const LONGEST_PAUSE_MS = 60_000;

const LONGEST_WAIT_MS = 3000;

export type Restore = {
  /** In milliseconds. Whatever can't be read by then is missing on the first screen. */
  longestWait?: number;
  /** Called with what could only be read later. */
  onReadLate?: (saved: SavedState) => void;
};

const wait = (milliseconds: number) =>
  new Promise<void>(resolve => {
    setTimeout(resolve, milliseconds);
  });

/** Retries until it succeeds, at least once a minute. */
async function readPatiently(storage: KeyValueStorage, key: StoreKey): Promise<SavedState> {
  for (let pause = FIRST_PAUSE_MS; ; pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
    try {
      return { [key]: await readKey(storage, key) };
    } catch {
      await wait(pause);
    }
  }
}

/** Records all actions from now on, so that records restored later can catch up. */
function noteActions(store: Store<RootState>): UnknownAction[] {
  const actions: UnknownAction[] = [];
  store.replaceReducer((state, action) => {
    if (!storeReadLate.match(action)) actions.push(action);
    return rootReducer(state, action);
  });
  return actions;
}

/**
 * Restores what was saved, and saves changes from then on. What can't be read at first is retried,
 * and never overwritten before it was read, since that would erase it. Never fails.
 */
export async function restoreAndSave(
  store: Store<RootState>,
  storage: KeyValueStorage,
  { longestWait = LONGEST_WAIT_MS, onReadLate }: Restore = {},
): Promise<void> {
  const saved: SavedState = {};
  let take = (found: SavedState) => void Object.assign(saved, found);
  const readings = STORE_KEYS.map(key => readPatiently(storage, key).then(found => take(found)));
  await atMost(longestWait, Promise.all(readings));

  store.dispatch(storeRestored(saved));
  const unread = new Set(STORE_KEYS.filter(key => !(key in saved)));
  saveChanges(store, storage, { saved, unread });
  if (unread.size === 0) return;

  const since = noteActions(store);
  take = found => {
    for (const key of STORE_KEYS) if (key in found) unread.delete(key);
    store.dispatch(storeReadLate({ saved: found, since: [...since] }));
    if (unread.size === 0) store.replaceReducer(rootReducer);
    onReadLate?.(found);
  };
}
