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

/** What the scenario says of the phone. */
export type Phone = {
  flags: Record<string, boolean>;
  region: string;
  publicAddress: string;
  permissions: Record<PhonePermission, PermissionAnswer>;
  /** Whether this phone has a store to open the app's page in. */
  storePage: boolean;
  /** Whether this phone has a wallet that takes passes. */
  wallet: boolean;
};

export type PushContact = {
  /** The customer whose notifications come to this phone. */
  namedUser: string | null;
  locale: string | null;
  attributes: Record<string, boolean>;
  /** Other services' names for this phone. */
  identifiers: Record<string, string>;
};

/** A notification as it lies on the phone; a press follows its link. */
export type PushMessage = { title: string; text: string; link: string };
