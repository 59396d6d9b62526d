type NotificationOptions = { journeyAlerts: boolean; offers: boolean };

export type AppInfoState = {
  /** The installation's id, created at the first start and never changed. */
  cid: string;
  /** The analytics session: an instance id, or "null" without consent, and when it was created. */
  appInstanceIdAndSessionId: string | null;
  /** Analytics consent. Counts as given until the traveller answers. */
  analyticsFlag: boolean;
  appState: string | null;
  appVersion: string | null;
  notificationsEnabled: NotificationOptions;
};

export const initialAppInfo: AppInfoState = {
  cid: '',
  appInstanceIdAndSessionId: null,
  analyticsFlag: true,
  appState: null,
  appVersion: null,
  notificationsEnabled: { journeyAlerts: false, offers: false },
};
