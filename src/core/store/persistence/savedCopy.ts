import { BookingsLoadStatus } from '@/data/bookings/state';
import type { KeyValueStorage } from '@/platform/storage/contract';

import type { StoreKey } from '../reducers';
import type { SavedState } from '../restored';
import type { RootState } from '../rootState';
import { entryOf, readRecord } from './records';
import { isOutline, readBookings, writeBookings } from './savedBookings';

/** The pass phrase identifies callers to the operator, so it is never saved in clear text. */
const leaveOutPassphrase = (field: string, value: unknown) =>
  field === 'passphrase' ? undefined : value;

const encode = (key: StoreKey, record: unknown) =>
  JSON.stringify(record, key === 'user' ? leaveOutPassphrase : undefined);

export type Reading = {
  key: StoreKey;
  /** Null if nothing is saved. */
  record: unknown;
  /** Reads what the first screen can do without, and returns the whole record. */
  readRest?: () => Promise<unknown>;
  /** Saved by an earlier version in another form, so all of it has to be saved anew. */
  isInOldForm?: boolean;
};

/** Fails if it can't be found out now what is saved. */
export async function readKey(storage: KeyValueStorage, key: StoreKey): Promise<Reading> {
  const record = await readRecord(storage, key);
  if (key !== 'bookingsVireo') return { key, record };
  if (!isOutline(record)) return { key, record, isInOldForm: true };
  return { key, ...(await readBookings(storage, record)) };
}

/**
 * No request survives the app. If its status counted, each refresh of the bookings would be saved,
 * and saved again at its end.
 */
export const getLasting = (state: RootState): RootState => ({
  ...state,
  bookingsVireo: {
    ...state.bookingsVireo,
    upcoming: { ...state.bookingsVireo.upcoming, status: BookingsLoadStatus.NONE },
    past: { ...state.bookingsVireo.past, status: BookingsLoadStatus.NONE },
  },
});

/** `saved` is what the storage holds, as far as that is known. */
export function writeKey(
  storage: KeyValueStorage,
  key: StoreKey,
  { state, saved }: { state: RootState; saved: SavedState },
): Promise<void> {
  return key === 'bookingsVireo'
    ? writeBookings(storage, state[key], saved[key])
    : storage.setItems({ [entryOf(key)]: encode(key, state[key]) });
}

/** Most records come back exactly as they were saved, so few have to be written again. */
export function isAsSaved({ key, record, isInOldForm }: Reading, state: RootState): boolean {
  if (!record || isInOldForm) return false;
  const saved = new Map(Object.entries(record));
  const fields = Object.entries(state[key]);
  return (
    // What the start changes of the bookings is saved with their next change.
    key === 'bookingsVireo' ||
    (fields.length === saved.size &&
      fields.every(([field, value]) => value === saved.get(field))) ||
    encode(key, state[key]) === JSON.stringify(record)
  );
}
