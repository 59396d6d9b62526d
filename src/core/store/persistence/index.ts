import type { Store, UnknownAction } from '@reduxjs/toolkit';

import { atMost } from '@/platform/atMost';
import type { KeyValueStorage } from '@/platform/storage/contract';

import { STORE_KEYS } from '../reducers';
import { storeReadLate, storeRestored } from '../restored';
import type { SavedState } from '../restored';
import { rootReducer } from '../rootReducer';
import type { RootState } from '../rootState';
import { saveChanges } from './saveChanges';
import { readKey } from './savedCopy';
import type { Reading } from './savedCopy';

const FIRST_PAUSE_MS = 100;
const LONGEST_PAUSE_MS = 60_000;

const LONGEST_WAIT_MS = 3000;

export type Restore = {
  /** In milliseconds. Whatever can't be read by then is missing on the first screen. */
  longestWait?: number;
  /** Called with what could only be read later. */
  onReadLate?: (saved: SavedState) => void;
};

const toState = (readings: Reading[]): SavedState =>
  Object.fromEntries(readings.map(({ key, record }) => [key, record]));

const wait = (milliseconds: number) =>
  new Promise<void>(resolve => {
    setTimeout(resolve, milliseconds);
  });

/** Retries until it succeeds, at least once a minute. */
async function patiently<Result>(read: () => Promise<Result>): Promise<Result> {
  for (let pause = FIRST_PAUSE_MS; ; pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
    try {
      return await read();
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
 *
 * Returns a function that restores what the first screen can do without.
 */
export async function restoreAndSave(
  store: Store<RootState>,
  storage: KeyValueStorage,
  { longestWait = LONGEST_WAIT_MS, onReadLate }: Restore = {},
): Promise<() => Promise<void>> {
  const inTime: Reading[] = [];
  let take = async (reading: Reading) => void inTime.push(reading);
  const readings = STORE_KEYS.map(key =>
    patiently(() => readKey(storage, key)).then(reading => take(reading)),
  );
  await atMost(longestWait, Promise.all(readings));

  store.dispatch(storeRestored(toState(inTime)));
  const partial = inTime.filter(({ readRest }) => readRest);
  const whole = inTime.filter(({ readRest }) => !readRest);
  const unread = new Set(STORE_KEYS.filter(key => !whole.some(reading => reading.key === key)));
  const noteSaved = saveChanges(store, storage, unread);
  whole.forEach(noteSaved);
  if (unread.size === 0) return async () => {};

  const since = noteActions(store);
  take = async ({ readRest, ...first }) => {
    const reading = readRest ? { ...first, record: await patiently(readRest) } : first;
    const found = toState([reading]);
    unread.delete(reading.key);
    store.dispatch(storeReadLate({ saved: found, since: [...since] }));
    noteSaved(reading);
    if (unread.size === 0) store.replaceReducer(rootReducer);
    onReadLate?.(found);
  };
  return async () => {
    await Promise.all(partial.map(take));
  };
}
