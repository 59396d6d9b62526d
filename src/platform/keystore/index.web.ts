import type { Keystore, SessionKeystore } from './contract';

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

/** Stays when a session is lost, so that its customer keeps the tickets until the tab is closed. */
const SIGNED_IN_HERE = 'signedInHere';

/** The session survives a reload, and ends when the tab is closed. */
export const sessionKeystore: SessionKeystore = {
  getItem: async (key, service) => sessionStorage.getItem(entryName(key, service)),
  setItem: async (key, value, service) => {
    sessionStorage.setItem(entryName(key, service), value);
    sessionStorage.setItem(SIGNED_IN_HERE, 'yes');
  },
  removeItem: async (key, service) => {
    sessionStorage.removeItem(entryName(key, service));
  },
  mayHaveChangedHands: () => sessionStorage.getItem(SIGNED_IN_HERE) === null,
};
