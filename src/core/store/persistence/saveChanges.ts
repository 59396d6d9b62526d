import type { Store } from '@reduxjs/toolkit';

import { logError } from '@/core/services/logError';
import { quietMoment, untilPainted } from '@/platform/quietMoment';
import type { KeyValueStorage } from '@/platform/storage/contract';

import { STORE_KEYS } from '../reducers';
import type { StoreKey } from '../reducers';
import type { SavedState } from '../restored';
import type { RootState } from '../rootState';
import { isAsSaved, writeKey } from './savedCopy';

/** Nobody notices so much work. A busy phone is rarely idle, so each idle moment is used up. */
const UNNOTICED_MS = 8;

/** Saves each key whose record has changed, one after the other, in the order of the changes. */
export function saveChanges(
  store: Store<RootState>,
  storage: KeyValueStorage,
  { saved, unread }: { saved: SavedState; unread: ReadonlySet<StoreKey> },
): void {
  let lastSeen = store.getState();
  /**
   * Keys to save with the next change: those that were never saved, were corrected when read, or
   * failed.
   */
  const overdue = new Set(STORE_KEYS.filter(key => !isAsSaved(key, lastSeen[key], saved[key])));
  const queue = new Set<StoreKey>();
  let isWriting = false;
  let isFailureReported = false;

  async function write(key: StoreKey): Promise<void> {
    try {
      await writeKey(storage, key, store.getState()[key]);
    } catch (error) {
      overdue.add(key);
      if (!isFailureReported) logError('save', error);
      isFailureReported = true;
    }
  }

  async function writeQueue(): Promise<void> {
    isWriting = true;
    await untilPainted();
    await quietMoment();
    let worked = 0;
    // Iterating over a set also returns what is added meanwhile.
    for (const key of queue) {
      queue.delete(key);
      const startedAt = performance.now();
      const written = write(key);
      worked += performance.now() - startedAt;
      await written;
      if (worked < UNNOTICED_MS) continue;
      await quietMoment();
      worked = 0;
    }
    isWriting = false;
  }

  store.subscribe(() => {
    const state = store.getState();
    if (state === lastSeen) return;

    for (const key of STORE_KEYS) {
      const isDue = state[key] !== lastSeen[key] || overdue.has(key);
      if (!isDue || unread.has(key)) continue;
      queue.add(key);
      overdue.delete(key);
    }
    lastSeen = state;
    if (queue.size > 0 && !isWriting) void writeQueue();
  });
}
