import type { Store } from '@reduxjs/toolkit';

import { logError } from '@/core/services/logError';
import { quietMoment, untilPainted } from '@/platform/quietMoment';
import type { KeyValueStorage } from '@/platform/storage/contract';

import { STORE_KEYS } from '../reducers';
import type { StoreKey } from '../reducers';
import type { SavedState } from '../restored';
import type { RootState } from '../rootState';
import { hasSameContent } from './records';
import { getLasting, isAsSaved, writeKey } from './savedCopy';
import type { Reading } from './savedCopy';

/** Nobody notices so much work. A busy phone is rarely idle, so each idle moment is used up. */
const UNNOTICED_MS = 8;

/**
 * Saves each key whose content has changed, one after the other, in the order of the changes. A
 * refresh that brings nothing new only replaces records with equal ones. Returns a function to be
 * told what the storage holds.
 */
export function saveChanges(
  store: Store<RootState>,
  storage: KeyValueStorage,
  unread: ReadonlySet<StoreKey>,
): (reading: Reading) => void {
  let lastSeen = store.getState();
  /**
   * What the storage holds. The other keys were never saved, were corrected when read, or failed, so
   * they are saved with the next change.
   */
  let saved: SavedState = {};
  const queue = new Set<StoreKey>();
  let isWriting = false;
  let isFailureReported = false;

  async function write(key: StoreKey): Promise<void> {
    const state = getLasting(store.getState());
    if (saved[key] && hasSameContent(saved[key], state[key])) return;
    const before = saved;
    saved = { ...saved, [key]: null };
    try {
      await writeKey(storage, key, { state, saved: before });
      saved = { ...saved, [key]: state[key] };
    } catch (error) {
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
      const writing = write(key);
      worked += performance.now() - startedAt;
      await writing;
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
      const isDue = state[key] !== lastSeen[key] || !saved[key];
      if (isDue && !unread.has(key)) queue.add(key);
    }
    lastSeen = state;
    if (queue.size > 0 && !isWriting) void writeQueue();
  });

  return reading => {
    if (isAsSaved(reading, store.getState())) saved = { ...saved, [reading.key]: reading.record };
  };
}
