import type { KeyValueStorage } from './contract';

const STORE = 'keyValue';

function outcomeOf<Result>(request: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    request.addEventListener('success', () => resolve(request.result));
    request.addEventListener('error', () => reject(request.error));
  });
}

function openDatabase(): Promise<IDBDatabase> {
  const opening = indexedDB.open('corvanta', 1);
  opening.addEventListener('upgradeneeded', () => opening.result.createObjectStore(STORE));
  return outcomeOf(opening);
}

let database: Promise<IDBDatabase> | undefined;

async function entries(mode: IDBTransactionMode): Promise<IDBObjectStore> {
  database ??= openDatabase();
  return (await database).transaction(STORE, mode).objectStore(STORE);
}

export const storage: KeyValueStorage = {
  getItem: async key => {
    const value: unknown = await outcomeOf((await entries('readonly')).get(key));
    return typeof value === 'string' ? value : null;
  },
  setItem: async (key, value) => {
    await outcomeOf((await entries('readwrite')).put(value, key));
  },
  removeItem: async key => {
    await outcomeOf((await entries('readwrite')).delete(key));
  },
  getAllKeys: async () => (await outcomeOf((await entries('readonly')).getAllKeys())).map(String),
};
