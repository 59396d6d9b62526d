/**
 * The phone's protected storage, for tests: `jest.mock('expo-secure-store', () => require(…))`.
 * It outlives a restart of the app, which loads every module anew.
 */
const phone = globalThis as { secrets?: Map<string, string> };
const entries = (phone.secrets ??= new Map<string, string>());

type Options = { keychainService?: string };

const entryName = (key: string, { keychainService = '' }: Options = {}) =>
  `${keychainService}/${key}`;

export async function getItemAsync(key: string, options?: Options): Promise<string | null> {
  return entries.get(entryName(key, options)) ?? null;
}

export async function setItemAsync(key: string, value: string, options?: Options): Promise<void> {
  if (!/^[\w.-]+$/.test(key)) throw new Error('Invalid key');
  if (Buffer.byteLength(value) > 2048) throw new Error('Value too long');
  entries.set(entryName(key, options), value);
}

export async function deleteItemAsync(key: string, options?: Options): Promise<void> {
  entries.delete(entryName(key, options));
}

/** As on a new phone. */
export const forgetAll = () => entries.clear();
