import type { KeyValueStorage } from '@/platform/storage/contract';

export const entryOf = (name: string) => `store:${name}`;
const setAsideEntryOf = (name: string) => `unreadable:${name}`;

/** What has to be written, all of it or nothing. */
export type Change = {
  /** Null removes an entry. */
  texts: Record<string, string | null>;
  onSettled: (isSaved: boolean) => void;
};

export const NO_CHANGE: Change = { texts: {}, onSettled: () => {} };

/** Another version, or a person, may still be able to read a text that this version can't. */
async function setAside(storage: KeyValueStorage, name: string, text: string): Promise<void> {
  try {
    await storage.setItems({ [setAsideEntryOf(name)]: text });
  } catch {
    // If even the copy fails, the record must still be saved.
  }
}

/** Null if nothing is saved, or nothing that makes sense. Fails if that can't be found out now. */
export async function readRecord(storage: KeyValueStorage, name: string): Promise<unknown> {
  const text = await storage.getItem(entryOf(name));
  if (text === null) return null;
  try {
    return JSON.parse(text);
  } catch {
    await setAside(storage, name, text);
    return null;
  }
}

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
