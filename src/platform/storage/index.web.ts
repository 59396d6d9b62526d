import type { KeyValueStorage, OpenStorage, UrgentNotes } from './contract';
import { cutIntoPieces } from './pieces';

const STORE = 'keyValue';

/** Browsers store values above 64 kB in files, and sometimes fail to read them. */
const LONGEST_PIECE = 29_000;

/**
 * Short texts are stored under the key itself, the pieces of long ones under `[key, 0]`, `[key, 1]`
 * …
 */
const piecesOf = (key: string) => IDBKeyRange.bound([key], [key, []]);

function outcomeOf<Result>(request: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    request.addEventListener('success', () => resolve(request.result));
    request.addEventListener('error', () => reject(request.error));
  });
}

/** A full disk is only reported here, after each request has succeeded. */
function committed(transaction: IDBTransaction): Promise<void> {
  return new Promise((resolve, reject) => {
    transaction.addEventListener('complete', () => resolve());
    transaction.addEventListener('abort', () => reject(transaction.error));
  });
}

/** Some browsers throw at once if they have been told to store nothing. */
async function openDatabase(): Promise<IDBDatabase> {
  const opening = indexedDB.open('corvanta', 1);
  opening.addEventListener('upgradeneeded', () => opening.result.createObjectStore(STORE));
  return outcomeOf(opening);
}

let database: Promise<IDBDatabase> | undefined;

const getDatabase = () => (database ??= openDatabase());

async function begin(mode: IDBTransactionMode): Promise<IDBTransaction> {
  try {
    return (await getDatabase()).transaction(STORE, mode);
  } catch (error) {
    // The browser may close the database at any time. The next call opens it again.
    database = undefined;
    throw error;
  }
}

let reading: Promise<IDBTransaction> | undefined;

/** The start reads all keys at once. One transaction for all is much less work than one for each. */
function beginReading(): Promise<IDBTransaction> {
  reading ??= begin('readonly').finally(() => {
    reading = undefined;
  });
  return reading;
}

export const openStorage: OpenStorage = () => {
  // The first read meets the same failure, and tries again.
  getDatabase().catch(() => {});
};

function write(entries: IDBObjectStore, key: string, text: string | null): void {
  const pieces = text === null ? [] : cutIntoPieces(text, LONGEST_PIECE);
  entries.delete(piecesOf(key));
  if (pieces.length === 1) {
    entries.put(pieces[0], key);
  } else {
    entries.delete(key);
    pieces.forEach((piece, index) => entries.put(piece, [key, index]));
  }
}

export const storage: KeyValueStorage = {
  getItem: async key => {
    const entries = (await beginReading()).objectStore(STORE);
    const whole = await outcomeOf<unknown>(entries.get(key));
    if (typeof whole === 'string') return whole;
    const pieces = await outcomeOf<string[]>(entries.getAll(piecesOf(key)));
    return pieces.length > 0 ? pieces.join('') : null;
  },
  getKeys: async () => {
    const stored = await outcomeOf((await beginReading()).objectStore(STORE).getAllKeys());
    const keys = stored.map(key => [key].flat()[0]).filter(key => typeof key === 'string');
    return [...new Set(keys)];
  },
  setItems: async texts => {
    const transaction = await begin('readwrite');
    const entries = transaction.objectStore(STORE);
    for (const [key, text] of Object.entries(texts)) write(entries, key, text);
    const saved = committed(transaction);
    // Otherwise the browser waits for the page first, which may be closing.
    transaction.commit();
    await saved;
  },
};

export const urgentNotes: UrgentNotes = {
  read: async name => localStorage.getItem(name),
  write: async (name, text) => localStorage.setItem(name, text),
  remove: async name => localStorage.removeItem(name),
};
