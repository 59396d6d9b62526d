/** A failed read doesn't mean that nothing is stored. The next one may succeed. */
export interface KeyValueStorage {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<void>;
}

/** Reading opens the storage too. Called earlier, it is open by then. */
export type OpenStorage = () => void;
