export type RecordedService =
  | 'crashReports'
  | 'analytics'
  | 'tagManagement'
  | 'push'
  | 'featureFlags'
  | 'links'
  | 'abTesting'
  | 'calendar'
  | 'wallet';

export type PermissionAnswer = 'granted' | 'denied' | 'blocked' | 'undetermined';
export type PhonePermission = 'location' | 'notifications' | 'tracking';

/** The phone's settings in the current scenario. */
export type Phone = {
  flags: Record<string, boolean>;
  region: string;
  publicAddress: string;
  permissions: Record<PhonePermission, PermissionAnswer>;
  /** Whether this phone has an app store. */
  storePage: boolean;
  /** Whether this phone has a wallet that accepts passes. */
  wallet: boolean;
};

export type PushContact = {
  /** The customer that notifications for this phone are addressed to. */
  namedUser: string | null;
  locale: string | null;
  attributes: Record<string, boolean>;
  /** This phone's ids at other services. */
  identifiers: Record<string, string>;
};

/** A notification on the phone. Pressing it opens its link. */
export type PushMessage = { title: string; text: string; link: string };
