/**
 * Keeps secrets where nobody but the app can read them. A service has entries of its own: who names
 * another one finds nothing.
 */
export interface Keystore {
  getItem: (key: string, service: string) => Promise<string | null>;
  setItem: (key: string, value: string, service: string) => Promise<void>;
  removeItem: (key: string, service: string) => Promise<void>;
}
