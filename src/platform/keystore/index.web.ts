import type { Keystore } from './contract';

const entryName = (key: string, service: string) => `${service}/${key}`;

const memory = new Map<string, string>();

/** A browser has no place for a password: it is forgotten with the page. */
export const keystore: Keystore = {
  getItem: async (key, service) => memory.get(entryName(key, service)) ?? null,
  setItem: async (key, value, service) => {
    memory.set(entryName(key, service), value);
  },
  removeItem: async (key, service) => {
    memory.delete(entryName(key, service));
  },
};

/** A session outlives a reload, and ends with the tab. */
export const sessionKeystore: Keystore = {
  getItem: async (key, service) => sessionStorage.getItem(entryName(key, service)),
  setItem: async (key, value, service) => {
    sessionStorage.setItem(entryName(key, service), value);
  },
  removeItem: async (key, service) => {
    sessionStorage.removeItem(entryName(key, service));
  },
};
