/** What fails tells nothing about what is stored: it may be there, and be read the next time. */
export interface KeyValueStorage {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<void>;
}
