/** A failed read doesn't mean that nothing is stored. The next one may succeed. */
export interface KeyValueStorage {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<void>;
}
