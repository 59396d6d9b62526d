import type { Store, UnknownAction } from '@reduxjs/toolkit';

import { atMost } from '@/platform/atMost';
import { patiently } from '@/platform/patiently';
import type { KeyValueStorage } from '@/platform/storage/contract';

import { STORE_KEYS } from '../reducers';
import type { StoreKey } from '../reducers';
import { storeReadLate, storeRestored } from '../restored';
import type { SavedState } from '../restored';
import { rootReducer } from '../rootReducer';
import type { RootState } from '../rootState';
import { readRecord } from './records';
import type { Reading } from './records';
import { saveChanges } from './saveChanges';
import type { Saving } from './saveChanges';
import { keepBookings } from './savedBookings';

const LONGEST_WAIT_MS = 3000;

export type Restore = {
  /** In milliseconds. Whatever can't be read by then is missing on the first screen. */
  longestWait?: number;
  /** Called with what could only be read later. */
  onReadLate?: (saved: SavedState) => void;
};

export type Restored = Pick<Saving, 'saveNow'> & {
  /** Resolves once the store has what was saved under this key. */
  untilRead: (key: StoreKey) => Promise<void>;
  /** Restores the bookings that the first screen can do without. */
  restoreRest: () => Promise<void>;
};

const toState = (readings: Reading[]): SavedState =>
  Object.fromEntries(readings.map(({ key, record }) => [key, record]));

/**
 * Restores what was saved, and saves changes from then on. What can't be read at first is retried,
 * and never overwritten before it was read, since that would erase it. Never fails.
 */
export async function restoreAndSave(
  store: Store<RootState>,
  storage: KeyValueStorage,
  { longestWait = LONGEST_WAIT_MS, onReadLate }: Restore = {},
): Promise<Restored> {
  const bookings = keepBookings(storage);
  const readKey = (key: StoreKey): Promise<unknown> =>
    key === 'bookingsVireo' ? bookings.readFirst() : readRecord(storage, key);

  const inTime: Reading[] = [];
  let take = (reading: Reading) => void inTime.push(reading);
  const restoreKey = async (key: StoreKey) => {
    const record = await patiently(() => readKey(key));
    take({ key, record });
  };
  const readings = new Map(STORE_KEYS.map(key => [key, restoreKey(key)]));
  const untilRead = async (key: StoreKey) => readings.get(key);
  await atMost(longestWait, Promise.all(readings.values()));

  store.dispatch(storeRestored(toState(inTime)));
  const unread = new Set(STORE_KEYS);
  for (const { key } of inTime) unread.delete(key);
  const { noteSaved, saveNow } = saveChanges(store, storage, { unread, bookings });
  inTime.forEach(noteSaved);

  const isComplete = () => unread.size === 0 && bookings.isComplete();
  if (isComplete()) return { saveNow, untilRead, restoreRest: async () => {} };

  /** Everything that happens from now on, so that records restored later can catch up. */
  const since: UnknownAction[] = [];
  store.replaceReducer((state, action) => {
    if (!storeReadLate.match(action)) {
      since.push(action);
      bookings.follow(action);
    }
    return rootReducer(state, action);
  });

  function stopWhenComplete(): void {
    if (isComplete()) store.replaceReducer(rootReducer);
  }

  function catchUp(saved: SavedState): void {
    store.dispatch(storeReadLate({ saved, since: [...since] }));
    stopWhenComplete();
  }

  async function readMoreBookings(): Promise<void> {
    const found = await bookings.readMore();
    if (found) catchUp({ bookingsVireo: found });
  }

  /** Tries each once, and goes on in the background with those that fail. */
  async function restoreRest(): Promise<void> {
    if (unread.has('bookingsVireo')) return;
    await readMoreBookings();
    void patiently(async () => {
      if (!bookings.isComplete()) await readMoreBookings();
      if (!bookings.isComplete()) throw new Error('Some bookings are still unread.');
    }).then(stopWhenComplete);
  }

  take = reading => {
    unread.delete(reading.key);
    catchUp(toState([reading]));
    noteSaved(reading);
    onReadLate?.(toState([reading]));
    if (reading.key === 'bookingsVireo') void restoreRest();
  };
  return { saveNow, untilRead, restoreRest };
}
