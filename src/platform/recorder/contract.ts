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
};
