/**
 * The phone's protected storage, for tests: `jest.mock('expo-secure-store', () => require(…))`.
 * It outlives a restart of the app, which loads every module anew.
 */
const phone = globalThis as { secrets?: Map<string, string> };
const entries = (phone.secrets ??= new Map<string, string>());

type Options = { keychainService?: string };

const entryName = (key: string, { keychainService = '' }: Options = {}) =>
  `${keychainService}/${key}`;

export const secureStore = {
  getItemAsync: async (key: string, options?: Options) =>
    entries.get(entryName(key, options)) ?? null,
  setItemAsync: async (key: string, value: string, options?: Options) => {
    if (!/^[\w.-]+$/.test(key)) throw new Error('Invalid key');
    if (Buffer.byteLength(value) > 2048) throw new Error('Value too long');
    entries.set(entryName(key, options), value);
  },
  deleteItemAsync: async (key: string, options?: Options) => {
    entries.delete(entryName(key, options));
  },
};

/** As on a new phone. */
export const forgetAll = () => entries.clear();
