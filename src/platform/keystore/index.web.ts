import type { Keystore } from './contract';

const entryName = (key: string, service: string) => `${service}/${key}`;

const memory = new Map<string, string>();

/** Browsers have no safe place for a password, so it is lost when the page closes. */
export const keystore: Keystore = {
  getItem: async (key, service) => memory.get(entryName(key, service)) ?? null,
  setItem: async (key, value, service) => {
    memory.set(entryName(key, service), value);
  },
  removeItem: async (key, service) => {
    memory.delete(entryName(key, service));
  },
};

/** The session survives a reload, and ends when the tab is closed. */
export const sessionKeystore: Keystore = {
  getItem: async (key, service) => sessionStorage.getItem(entryName(key, service)),
  setItem: async (key, value, service) => {
    sessionStorage.setItem(entryName(key, service), value);
  },
  removeItem: async (key, service) => {
    sessionStorage.removeItem(entryName(key, service));
  },
};
