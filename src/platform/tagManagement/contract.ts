export type DataLayer = Record<string, unknown>;

export interface TagManagement {
  /** Resolves to whether the service has started. */
  start: (settings: {
    account: string;
    profile: string;
    isProduction: boolean;
  }) => Promise<boolean>;
  /** Empty if the service hasn't started. */
  getVisitorId: () => Promise<string>;
  trackView: (name: string, dataLayer: DataLayer) => void;
  trackEvent: (name: string, dataLayer: DataLayer) => void;
}
