export interface KeyValueStorage {
  /** A failed read doesn't mean that nothing is stored. The next one may succeed. */
  getItem: (key: string) => Promise<string | null>;
  /**
   * Saves each text whole, and none without those before it. Then removes the entries that they
   * leave without a use.
   */
  setItems: (texts: Record<string, string>, isObsolete?: (key: string) => boolean) => Promise<void>;
}

/** Reading opens the storage too. Called earlier, it is open by then. */
export type OpenStorage = () => void;
