import type { KeyValueStorage } from '@/platform/storage/contract';

import { STORE_KEYS } from '../reducers';
import type { StoreKey } from '../reducers';
import type { SavedState } from '../restored';
import type { RootState } from '../rootState';

/** Each key has an entry of its own: a change writes only what it changed. */
const entryOf = (key: StoreKey) => `store:${key}`;
const setAsideEntryOf = (key: StoreKey) => `unreadable:${key}`;

/** The pass phrase proves who calls the operator: it never lies on the phone in clear. */
const leaveOutPassphrase = (field: string, value: unknown) =>
  field === 'passphrase' ? undefined : value;

const encode = (key: StoreKey, record: RootState[StoreKey]) =>
  JSON.stringify(record, key === 'user' ? leaveOutPassphrase : undefined);

export type SavedCopy = {
  /** Missing when the storage told nothing at all. */
  state?: SavedState;
  unreadableKeys: Set<StoreKey>;
};

export async function readSavedCopy(storage: KeyValueStorage): Promise<SavedCopy> {
  const unreadableKeys = new Set<StoreKey>();

  async function readKey(key: StoreKey): Promise<[StoreKey, unknown]> {
    try {
      return [key, JSON.parse((await storage.getItem(entryOf(key))) ?? 'null')];
    } catch {
      unreadableKeys.add(key);
      return [key, null];
    }
  }

  try {
    const entries = new Set(await storage.getAllKeys());
    const savedKeys = STORE_KEYS.filter(key => entries.has(entryOf(key)));
    return { state: Object.fromEntries(await Promise.all(savedKeys.map(readKey))), unreadableKeys };
  } catch {
    return { unreadableKeys: new Set(STORE_KEYS) };
  }
}

export const writeKey = (storage: KeyValueStorage, key: StoreKey, record: RootState[StoreKey]) =>
  storage.setItem(entryOf(key), encode(key, record));

/** A text that this version can't read may still be read by another, or by a person. */
export async function setAside(storage: KeyValueStorage, key: StoreKey): Promise<void> {
  try {
    const text = await storage.getItem(entryOf(key));
    if (text !== null) await storage.setItem(setAsideEntryOf(key), text);
  } catch {
    // What can't even be copied must not keep the key from being saved.
  }
}
