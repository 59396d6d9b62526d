type StopListening = () => void;

/**
 * Calls to the push service never fail for the caller. Only those that return something are
 * awaited.
 */
export interface Push {
  start: (settings: { appKey: string; appSecret: string; isProduction: boolean }) => void;
  getNamedUserId: () => Promise<string | null>;
  identify: (namedUser: string) => void;
  reset: () => void;
  setLocale: (locale: string) => void;
  /** Keeps the number on the app's icon. Only iPhones have one. */
  setAutobadgeEnabled: (enabled: boolean) => void;
  /** Only iPhones have one. */
  setBadgeNumber: (number: number) => void;
  /** May open the system's question about notifications. */
  setUserNotificationsEnabled: (enabled: boolean) => void;
  setChannelAttributes: (attributes: Record<string, boolean>) => void;
  associateIdentifier: (name: string, value: string) => void;
  onNotificationStatusChanged: (listener: () => void) => StopListening;
  /** Called when the traveller presses a notification that opens a screen. */
  onDeepLink: (listener: (link: string) => void) => StopListening;
}
