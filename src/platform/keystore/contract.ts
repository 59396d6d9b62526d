/** Stores secrets that only the app can read. Each service has its own entries. */
export interface Keystore {
  getItem: (key: string, service: string) => Promise<string | null>;
  setItem: (key: string, value: string, service: string) => Promise<void>;
  removeItem: (key: string, service: string) => Promise<void>;
}

export interface SessionKeystore extends Keystore {
  /** Whether the app may have been opened by somebody else than the customer whose data it holds. */
  mayHaveChangedHands: () => boolean;
}
