import { userEnabledLogError } from '@/core/services/logError';
import type { SessionNotes } from '@/platform/identityPool';
import { inTime } from '@/platform/inTime';
import { sessionKeystore } from '@/platform/keystore';

import { getKeystoreService } from './keystoreService';
import { raiseSessionEpoch } from './sessionEpoch';

const KEY = 'identitySession';

/** Pages for guests wait for it too. */
const LONGEST_READ_MS = 3000;

type Notes = Map<string, string>;

/**
 * The pool's client needs synchronous storage, so this uses memory, with a copy in the keystore.
 */
let current: Notes = new Map();

/** After the first change memory is up to date, and the copy follows. */
let isRestored = false;
let isCopying = false;

async function copy(): Promise<void> {
  const service = await getKeystoreService();
  isCopying = false;
  const text = JSON.stringify([...current]);
  await (current.size > 0
    ? sessionKeystore.setItem(KEY, text, service)
    : sessionKeystore.removeItem(KEY, service));
}

/** The client changes several values in a row, and they are saved together. */
function follow(): void {
  isRestored = true;
  if (isCopying) return;
  isCopying = true;
  copy().catch((error: unknown) =>
    userEnabledLogError(`Could not save session to keyStore with: ${String(error)}`),
  );
}

/** Only the current session is saved to the keystore. */
function open(notes: Notes): SessionNotes {
  const change = (work: () => void) => {
    work();
    if (notes === current) follow();
  };
  return {
    getItem: key => notes.get(key) ?? null,
    setItem: (key, value) => change(() => notes.set(key, value)),
    removeItem: key => change(() => notes.delete(key)),
    clear: () => change(() => notes.clear()),
  };
}

function replaceSession(notes: Notes): void {
  current = notes;
  raiseSessionEpoch();
  follow();
}

export const hasNotes = (): boolean => current.size > 0;

/** The storage of the current session. After the session has ended, late changes have no effect. */
export const openSessionNotes = (): SessionNotes => open(current);

export const endSession = (): void => replaceSession(new Map());

/** Storage for a new sign-in. The current session continues until it succeeds. */
export function prepareSession() {
  const notes: Notes = new Map();
  return { notes: open(notes), begin: () => replaceSession(notes) };
}

/** A text that isn't valid counts as no session. */
function readNotes(text: string | null): Notes {
  try {
    return new Map(JSON.parse(text ?? '[]') as [string, string][]);
  } catch {
    return new Map();
  }
}

async function restore(): Promise<void> {
  const text = await sessionKeystore.getItem(KEY, await getKeystoreService());
  if (isRestored) return;
  current = readNotes(text);
  isRestored = true;
}

/** Restores the session of the last start. Fails if nobody can tell yet whether there is one. */
export async function syncStorage(): Promise<void> {
  if (!isRestored) await inTime(LONGEST_READ_MS, restore());
}
