export type EventParams = Record<string, unknown>;

/** Calls to analytics never fail for the caller, and nobody waits for them. */
export interface Analytics {
  logEvent: (name: string, params?: EventParams) => void;
  logScreenView: (params: EventParams) => void;
  setUserProperties: (properties: Record<string, string>) => void;
  setCollectionEnabled: (enabled: boolean) => Promise<void>;
  /** Undefined while collection is off. */
  getAppInstanceId: () => Promise<string | null>;
}
