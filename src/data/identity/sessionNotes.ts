import { userEnabledLogError } from '@/core/services/logError';
import { getState } from '@/core/store/access';
import type { SessionNotes } from '@/platform/identityPool';
import { sessionKeystore } from '@/platform/keystore';

import { raiseSessionEpoch } from './sessionEpoch';

const KEY = 'identitySession';

type Notes = Map<string, string>;

/** The pool client reads and writes at once, so its notes are in memory, and a copy in the keystore. */
let current: Notes = new Map();

/** From the first change on memory is right, and the copy only follows. */
let isRestored = false;
let isCopying = false;

async function copy(): Promise<void> {
  isCopying = false;
  const service = getState().app.cid;
  const text = JSON.stringify([...current]);
  await (current.size > 0
    ? sessionKeystore.setItem(KEY, text, service)
    : sessionKeystore.removeItem(KEY, service));
}

/** The client changes several notes in a row, and one copy serves them all. */
function follow(): void {
  isRestored = true;
  if (isCopying) return;
  isCopying = true;
  Promise.resolve()
    .then(copy)
    .catch((error: unknown) =>
      userEnabledLogError(`Could not save session to keyStore with: ${String(error)}`),
    );
}

/** Only the present session's notes reach the keystore. */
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

/** The notes of the present session. After its end they are nobody's: what comes late changes nothing. */
export const openSessionNotes = (): SessionNotes => open(current);

export const endSession = (): void => replaceSession(new Map());

/** Notes for somebody who is about to sign in. The present session lasts until hers begins. */
export function prepareSession() {
  const notes: Notes = new Map();
  return { notes: open(notes), begin: () => replaceSession(notes) };
}

/** A text of ours is whole or missing; anything else is no session. */
function readNotes(text: string | null): Notes {
  try {
    return new Map(JSON.parse(text ?? '[]') as [string, string][]);
  } catch {
    return new Map();
  }
}

/** Brings back the session of the last start. */
export async function syncStorage(): Promise<void> {
  if (isRestored) return;
  const text = await sessionKeystore.getItem(KEY, getState().app.cid);
  if (isRestored) return;
  current = readNotes(text);
  isRestored = true;
}
