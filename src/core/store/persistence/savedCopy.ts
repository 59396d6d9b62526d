import type { StoreKey } from '../reducers';
import type { RootState } from '../rootState';

/** The pass phrase identifies callers to the operator, so it is never saved in clear text. */
const leaveOutPassphrase = (field: string, value: unknown) =>
  field === 'passphrase' ? undefined : value;

export const encode = (key: StoreKey, record: unknown) =>
  JSON.stringify(record, key === 'user' ? leaveOutPassphrase : undefined);

/** Null if nothing is saved. */
export type Reading = { key: StoreKey; record: unknown };

/** Most records come back exactly as they were saved, so few have to be written again. */
export function isAsSaved({ key, record }: Reading, state: RootState): boolean {
  if (!record) return false;
  const saved = new Map(Object.entries(record));
  const fields = Object.entries(state[key]);
  return (
    (fields.length === saved.size &&
      fields.every(([field, value]) => value === saved.get(field))) ||
    encode(key, state[key]) === JSON.stringify(record)
  );
}
