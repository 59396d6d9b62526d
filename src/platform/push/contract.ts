type StopListening = () => void;

/** Nobody waits for the push service, except for what it answers. */
export interface Push {
  start: (settings: { appKey: string; appSecret: string; isProduction: boolean }) => void;
  getNamedUserId: () => Promise<string | null>;
  identify: (namedUser: string) => void;
  reset: () => void;
  setLocale: (locale: string) => void;
  /** Keeps the number on the app's icon; only an iPhone has one. */
  setAutobadgeEnabled: (enabled: boolean) => void;
  /** May show the system's question about notifications. */
  setUserNotificationsEnabled: (enabled: boolean) => void;
  setChannelAttributes: (attributes: Record<string, boolean>) => void;
  associateIdentifier: (name: string, value: string) => void;
  onNotificationStatusChanged: (listener: () => void) => StopListening;
  /** The traveller pressed a notification that points to a screen. */
  onDeepLink: (listener: (link: string) => void) => StopListening;
}
