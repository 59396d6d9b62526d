type NotificationOptions = { journeyAlerts: boolean; offers: boolean };

export type AppInfoState = {
  /** The installation id: made once, at the first start, and never changed. */
  cid: string;
  /** The analytics session: an instance id, or "null" without consent, and the time it was made. */
  appInstanceIdAndSessionId: string | null;
  /** Analytics consent: counts as given until the traveller answers. */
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
