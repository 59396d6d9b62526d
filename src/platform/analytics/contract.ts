export type EventParams = Record<string, unknown>;

/** Nobody waits for analytics: a call that fails is lost, and no caller hears of it. */
export interface Analytics {
  logEvent: (name: string, params?: EventParams) => void;
  logScreenView: (params: EventParams) => void;
  setUserProperties: (properties: Record<string, string>) => void;
  setCollectionEnabled: (enabled: boolean) => Promise<void>;
  /** Nothing while collection is off. */
  getAppInstanceId: () => Promise<string | null>;
}
