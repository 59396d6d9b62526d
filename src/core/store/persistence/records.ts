import type { KeyValueStorage } from '@/platform/storage/contract';

import type { StoreKey } from '../reducers';

export const entryOf = (name: string) => `store:${name}`;

/** Null if nothing is saved. */
export type Reading = { key: StoreKey; record: unknown };

/** What has to be written, all of it or nothing. */
export type Change = {
  /** Null removes an entry. */
  texts: Record<string, string | null>;
  onSettled: (isSaved: boolean) => void;
};

export const NO_CHANGE: Change = { texts: {}, onSettled: () => {} };

/** Null if nothing is saved, or nothing that makes sense. Fails if that can't be found out now. */
export async function readRecord(storage: KeyValueStorage, name: string): Promise<unknown> {
  const text = await storage.getItem(entryOf(name));
  if (text === null) return null;
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** The pass phrase identifies callers to the operator, so it is never saved in clear text. */
const leaveOutPassphrase = (field: string, value: unknown) =>
  field === 'passphrase' ? undefined : value;

export const encode = (key: StoreKey, record: unknown) =>
  JSON.stringify(record, key === 'user' ? leaveOutPassphrase : undefined);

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
