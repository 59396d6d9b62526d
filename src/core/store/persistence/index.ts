import type { Store } from '@reduxjs/toolkit';

import type { KeyValueStorage } from '@/platform/storage/contract';

import { storeRestored } from '../restored';
import type { RootState } from '../rootState';
import { saveChanges } from './saveChanges';
import { readSavedCopy } from './savedCopy';

/** Nothing is written before the saved copy was read, or a slow start would erase it. Never fails. */
export async function restoreAndSave(
  store: Store<RootState>,
  storage: KeyValueStorage,
): Promise<void> {
  const { state, unreadableKeys } = await readSavedCopy(storage);
  if (state) store.dispatch(storeRestored(state));
  saveChanges(store, storage, unreadableKeys);
}
