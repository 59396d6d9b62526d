import type { KeyValueStorage } from '@/platform/storage/contract';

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

/** A text that this version doesn't understand may still be read by another, or by a person. */
async function setAside(storage: KeyValueStorage, key: StoreKey, text: string): Promise<void> {
  try {
    await storage.setItem(setAsideEntryOf(key), text);
  } catch {
    // What can't even be copied must not keep the key from being saved.
  }
}

async function readKey(storage: KeyValueStorage, key: StoreKey): Promise<unknown> {
  const text = await storage.getItem(entryOf(key));
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    await setAside(storage, key, text ?? '');
    return null;
  }
}

/** Keys that couldn't be read are missing in the answer: nothing is known about them. */
export async function readKeys(storage: KeyValueStorage, keys: StoreKey[]): Promise<SavedState> {
  const readings = await Promise.allSettled(
    keys.map(async key => [key, await readKey(storage, key)]),
  );
  return Object.fromEntries(
    readings.flatMap(reading => (reading.status === 'fulfilled' ? [reading.value] : [])),
  );
}

export const writeKey = (storage: KeyValueStorage, key: StoreKey, record: RootState[StoreKey]) =>
  storage.setItem(entryOf(key), encode(key, record));

/** Most records come back field by field as they were saved, so few have to be written out. */
export function isAsSaved(key: StoreKey, record: RootState[StoreKey], saved: unknown): boolean {
  if (!saved) return false;
  const savedFields = new Map(Object.entries(saved));
  const fields = Object.entries(record);
  return (
    (fields.length === savedFields.size &&
      fields.every(([field, value]) => value === savedFields.get(field))) ||
    encode(key, record) === JSON.stringify(saved)
  );
}
