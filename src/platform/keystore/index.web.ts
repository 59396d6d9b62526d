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

/**
 * When a session last began or ended, noted in the browser and in the tab. A new tab has no such note.
 * One that was duplicated or reopened may have an older one, and the session of somebody who has
 * signed out since.
 */
const LAST_CHANGE = 'lastSessionChange';

const isLatestTab = () => {
  const change = sessionStorage.getItem(LAST_CHANGE);
  return change !== null && change === localStorage.getItem(LAST_CHANGE);
};

function noteChange(): void {
  const now = String(Date.now());
  sessionStorage.setItem(LAST_CHANGE, now);
  localStorage.setItem(LAST_CHANGE, now);
}

/** The session survives a reload, and ends when the tab is closed. */
export const sessionKeystore: SessionKeystore = {
  getItem: async (key, service) => sessionStorage.getItem(entryName(key, service)),
  setItem: async (key, value, service) => {
    sessionStorage.setItem(entryName(key, service), value);
    // Not for a renewed session, which also goes on in a duplicated tab.
    if (!isLatestTab()) noteChange();
  },
  removeItem: async (key, service) => {
    sessionStorage.removeItem(entryName(key, service));
    noteChange();
  },
  // A customer who has lost the session keeps the tickets until the tab is closed.
  mayHaveChangedHands: () => !isLatestTab(),
};
