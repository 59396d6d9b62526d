import type { Store } from '@reduxjs/toolkit';

import { logError } from '@/core/services/logError';
import { foreground } from '@/platform/foreground';
import { quietMoment, untilPainted } from '@/platform/quietMoment';
import type { KeyValueStorage } from '@/platform/storage/contract';

import { STORE_KEYS } from '../reducers';
import type { StoreKey } from '../reducers';
import type { SavedState } from '../restored';
import type { RootState } from '../rootState';
import { encode, entryOf, hasSameContent, NO_CHANGE } from './records';
import type { Change, Reading } from './records';
import type { BookingsKeeper } from './savedBookings';

/** Nobody notices so much work. A busy phone is rarely idle, so each idle moment is used up. */
const UNNOTICED_MS = 8;

export type Saving = {
  /** Tells what the storage holds. */
  noteSaved: (reading: Reading) => void;
  /** Saves all changes at once. Returns whether nothing older is stored of a customer. */
  saveNow: () => Promise<boolean>;
};

/**
 * Saves each key whose content has changed, one after the other, in the order of the changes. A
 * refresh that brings nothing new only replaces records with equal ones.
 */
export function saveChanges(
  store: Store<RootState>,
  storage: KeyValueStorage,
  { unread, bookings }: { unread: ReadonlySet<StoreKey>; bookings: BookingsKeeper },
): Saving {
  let lastSeen = store.getState();
  /**
   * What the storage holds. The other keys were never saved, were corrected when read, or failed, so
   * they are saved with the next change.
   */
  let saved: SavedState = {};
  const queue = new Set<StoreKey>();
  let isWorking = false;
  let isFailureReported = false;
  /** An earlier one that ends after it has begun says nothing about what is stored. */
  const newestChanges = new Map<StoreKey, Change>();

  const isSaved = (key: StoreKey) =>
    key === 'bookingsVireo' ? bookings.isStored() : Boolean(saved[key]);

  function collect(key: StoreKey): Change {
    const state = store.getState();
    if (key === 'bookingsVireo') return bookings.collect(state[key]);
    const record = state[key];
    if (saved[key] && hasSameContent(saved[key], record)) return NO_CHANGE;
    saved = { ...saved, [key]: null };
    return {
      texts: { [entryOf(key)]: encode(key, record) },
      onSettled: hasWorked => {
        saved = { ...saved, [key]: hasWorked ? record : null };
      },
    };
  }

  async function write(keys: StoreKey[]): Promise<boolean> {
    for (const key of keys) queue.delete(key);
    const changes = new Map(keys.map(key => [key, collect(key)]));
    const texts: Change['texts'] = {};
    for (const [key, change] of changes) {
      Object.assign(texts, change.texts);
      newestChanges.set(key, change);
    }
    if (Object.keys(texts).length === 0) return true;
    let hasWorked = true;
    try {
      await storage.setItems(texts);
    } catch (error) {
      hasWorked = false;
      if (!isFailureReported) logError('save', error);
      isFailureReported = true;
    }
    for (const [key, change] of changes) {
      change.onSettled(hasWorked && newestChanges.get(key) === change);
    }
    return hasWorked;
  }

  async function writeQueue(): Promise<void> {
    isWorking = true;
    await untilPainted();
    await quietMoment();
    let worked = 0;
    // Iterating over a set also returns what is added meanwhile.
    for (const key of queue) {
      const startedAt = performance.now();
      const written = write([key]);
      worked += performance.now() - startedAt;
      await written;
      if (worked < UNNOTICED_MS) continue;
      await quietMoment();
      worked = 0;
    }
    isWorking = false;
  }

  /** Includes what is being written, since that may still fail. */
  async function saveNow(): Promise<boolean> {
    const hasWorked = await write(STORE_KEYS.filter(key => !unread.has(key)));
    return hasWorked && !unread.has('user') && !unread.has('bookingsVireo');
  }

  foreground.onLeave(() => void saveNow());

  store.subscribe(() => {
    const state = store.getState();
    if (state === lastSeen) return;

    for (const key of STORE_KEYS) {
      const isDue = state[key] !== lastSeen[key] || !isSaved(key);
      if (isDue && !unread.has(key)) queue.add(key);
    }
    lastSeen = state;
    if (queue.size === 0) return;
    if (foreground.isLeft()) void saveNow();
    else if (!isWorking) void writeQueue();
  });

  return {
    noteSaved: ({ key, record }) => {
      if (key === 'bookingsVireo') return;
      if (hasSameContent(record, store.getState()[key])) saved = { ...saved, [key]: record };
    },
    saveNow,
  };
}
