export type LocationPermission = {
  locationPermissionEnabled: boolean;
  /** The system won't ask again. The traveller can only grant the permission in its settings. */
  locationNeverAskAgain: boolean;
  locationPermissionEnabledOnlyWhileUsing: boolean;
};

export type NotificationPermission = {
  notificationPermissionEnabled: boolean;
  notificationNeverAskAgain: boolean;
};

export type PermissionsState = LocationPermission &
  NotificationPermission & { notificationAttemptedPermissionDialog: boolean };

export const initialPermissions: PermissionsState = {
  locationPermissionEnabled: false,
  locationNeverAskAgain: false,
  locationPermissionEnabledOnlyWhileUsing: false,
  notificationPermissionEnabled: false,
  notificationNeverAskAgain: false,
  notificationAttemptedPermissionDialog: false,
};
