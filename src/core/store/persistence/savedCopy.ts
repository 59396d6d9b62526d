import { BookingsLoadStatus } from '@/data/bookings/state';
import type { BookingsState } from '@/data/bookings/state';
import type { KeyValueStorage } from '@/platform/storage/contract';

import type { StoreKey } from '../reducers';
import type { RootState } from '../rootState';

/** Each key is saved on its own, so that a change writes only what it changed. */
const entryOf = (key: StoreKey) => `store:${key}`;
const setAsideEntryOf = (key: StoreKey) => `unreadable:${key}`;

/** The pass phrase identifies callers to the operator, so it is never saved in clear text. */
const leaveOutPassphrase = (field: string, value: unknown) =>
  field === 'passphrase' ? undefined : value;

const encode = (key: StoreKey, record: unknown) =>
  JSON.stringify(record, key === 'user' ? leaveOutPassphrase : undefined);

/** Another version, or a person, may still be able to read a text that this version can't. */
async function setAside(storage: KeyValueStorage, key: StoreKey, text: string): Promise<void> {
  try {
    await storage.setItem(setAsideEntryOf(key), text);
  } catch {
    // If even the copy fails, the key must still be saved.
  }
}

/** Null if nothing is saved, or nothing that makes sense. Fails if that can't be found out now. */
export async function readKey(storage: KeyValueStorage, key: StoreKey): Promise<unknown> {
  const text = await storage.getItem(entryOf(key));
  if (text === null) return null;
  try {
    return JSON.parse(text);
  } catch {
    await setAside(storage, key, text);
    return null;
  }
}

export const writeKey = (storage: KeyValueStorage, key: StoreKey, record: unknown) =>
  storage.setItem(entryOf(key), encode(key, record));

/**
 * No request survives the app. If its status were saved, each refresh would write all bookings
 * twice.
 */
const withoutStatus = ({ upcoming, past, ...rest }: BookingsState): BookingsState => ({
  ...rest,
  upcoming: { ...upcoming, status: BookingsLoadStatus.NONE },
  past: { ...past, status: BookingsLoadStatus.NONE },
});

export const getLasting = (key: StoreKey, state: RootState): unknown =>
  key === 'bookingsVireo' ? withoutStatus(state[key]) : state[key];

/** Quick for two states of the store, which share most of their records. */
export function hasSameContent(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  const fields = Object.entries(one);
  const others = new Map(Object.entries(other));
  return (
    fields.length === others.size &&
    fields.every(([field, value]) => others.has(field) && hasSameContent(value, others.get(field)))
  );
}

/** Most records come back exactly as they were saved, so few have to be written again. */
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
