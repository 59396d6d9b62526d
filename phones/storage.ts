/** What stays on a phone when the app ends. */
export interface Disk {
  /** The storage package keeps several databases. */
  databases: Record<string, Record<string, string>>;
  keystore: Record<string, string>;
}

export const emptyDisk: Disk = { databases: {}, keystore: {} };

/** Older phones can't look for more at once. */
const MOST_KEYS = 999;

const checkKeys = (keys: string[]) => {
  if (keys.length > MOST_KEYS)
    throw new Error(`The storage can't find ${keys.length} keys at once`);
};

const checkTexts = (values: unknown[]) => {
  if (values.some(value => typeof value !== 'string')) {
    throw new TypeError('The storage keeps only texts');
  }
};

/** The native half of the storage package. */
export function createStorage({ databases }: Disk) {
  const open = (name: string) => (databases[name] ??= {});
  return {
    getValues: async (database: string, keys: string[]) => {
      checkKeys(keys);
      return keys.map(key => ({ key, value: open(database)[key] ?? null }));
    },
    /** One transaction: writes all of them or none. */
    setValues: async (database: string, entries: { key: string; value: string }[]) => {
      checkTexts(entries.flatMap(({ key, value }) => [key, value]));
      for (const { key, value } of entries) open(database)[key] = value;
      return entries;
    },
    removeValues: async (database: string, keys: string[]) => {
      checkKeys(keys);
      for (const key of keys) delete open(database)[key];
    },
    getKeys: async (database: string) => Object.keys(open(database)),
  };
}

const LONGEST_SECRET_BYTES = 2048;

/** The native half of the keystore package. Each service has its own entries. */
export function createKeystore({ keystore }: Disk) {
  type Options = { keychainService?: string };
  const toEntry = (key: string, { keychainService = '' }: Options) => `${keychainService}/${key}`;
  return {
    getValueWithKeyAsync: async (key: string, options: Options) =>
      keystore[toEntry(key, options)] ?? null,
    setValueWithKeyAsync: async (value: string, key: string, options: Options) => {
      if (Buffer.byteLength(value) > LONGEST_SECRET_BYTES) {
        throw new Error(`Older phones refuse a secret as long as ${key}`);
      }
      keystore[toEntry(key, options)] = value;
    },
    deleteValueWithKeyAsync: async (key: string, options: Options) => {
      delete keystore[toEntry(key, options)];
    },
  };
}
