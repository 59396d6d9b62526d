export interface KeyValueStorage {
  /** A failed read doesn't mean that nothing is stored. The next one may succeed. */
  getItem: (key: string) => Promise<string | null>;
  getKeys: () => Promise<string[]>;
  /**
   * Saves each of these texts whole, and none without those before it. Null removes an entry, and
   * then nothing of it can be read any more.
   */
  setItems: (texts: Record<string, string | null>) => Promise<void>;
}

/** In a browser they are safe at once, where a page may close before the storage has saved anything. */
export interface UrgentNotes {
  read: (name: string) => Promise<string | null>;
  write: (name: string, text: string) => Promise<void>;
  remove: (name: string) => Promise<void>;
}

/** Reading opens the storage too. Called earlier, it is open by then. */
export type OpenStorage = () => void;
