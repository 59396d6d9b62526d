import type { Store } from '@reduxjs/toolkit';

import type { KeyValueStorage } from '@/platform/storage/contract';

import { STORE_KEYS } from '../reducers';
import type { StoreKey } from '../reducers';
import type { RootState } from '../rootState';
import { quietMoment, untilPainted } from './quietMoment';
import { setAside, writeKey } from './savedCopy';

/** Writes each key whose record changed: whole, one after the other, in the order of the changes. */
export function saveChanges(
  store: Store<RootState>,
  storage: KeyValueStorage,
  unreadableKeys: Set<StoreKey>,
): void {
  let lastSeen: Partial<RootState> = {};
  const queue = new Set<StoreKey>();
  let isWriting = false;

  async function write(key: StoreKey): Promise<void> {
    if (unreadableKeys.delete(key)) await setAside(storage, key);
    try {
      await writeKey(storage, key, store.getState()[key]);
    } catch {
      // What was saved before stays, until the key changes again.
    }
  }

  async function writeQueue(): Promise<void> {
    isWriting = true;
    await untilPainted();
    // A set also hands out what is added while it is being read.
    for (const key of queue) {
      await quietMoment();
      queue.delete(key);
      await write(key);
    }
    isWriting = false;
  }

  store.subscribe(() => {
    const state = store.getState();
    for (const key of STORE_KEYS) if (state[key] !== lastSeen[key]) queue.add(key);
    lastSeen = state;
    if (queue.size > 0 && !isWriting) void writeQueue();
  });
}
