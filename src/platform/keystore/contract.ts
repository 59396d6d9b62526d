/** Stores secrets that only the app can read. Each service has its own entries. */
export interface Keystore {
  getItem: (key: string, service: string) => Promise<string | null>;
  setItem: (key: string, value: string, service: string) => Promise<void>;
  removeItem: (key: string, service: string) => Promise<void>;
}
