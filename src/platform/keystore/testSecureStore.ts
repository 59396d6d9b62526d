/**
 * Secure storage for all tests. It keeps its content when the app's modules are loaded again, like
 * a phone after a restart.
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

/** Clears everything, as on a new phone. */
export const forgetAll = () => entries.clear();
