import { isIOS } from '@/config/device';
import { dispatch, getState } from '@/core/store/access';
import { setAnalyticsFlag } from '@/core/store/slices/app/analyticsConsent';
import { resetAppNotificationOptions } from '@/core/store/slices/app/notificationOptions';
import {
  notificationTryPermissions,
  setLocationPermission,
  setNotificationPermission,
} from '@/core/store/slices/permissions/slice';
import { links } from '@/platform/links';
import { permissions, PermissionStatus } from '@/platform/permissions';

import { getErrorMessage, userEnabledLogError } from './logError';

type LocationFlags = [isEnabled: boolean, neverAskAgain: boolean, onlyWhileUsing: boolean];
type NotificationFlags = [isEnabled: boolean, neverAskAgain: boolean];
type Meanings<Flags> = Partial<Record<PermissionStatus, Flags>>;

const locationMeanings: Meanings<LocationFlags> = {
  [PermissionStatus.GRANTED]: [true, false, false],
  [PermissionStatus.DENIED]: [false, false, false],
  [PermissionStatus.NEVER_ASK_AGAIN]: [false, true, false],
  [PermissionStatus.LOCATION_PERMISSION_ALWAYS]: [true, false, false],
  [PermissionStatus.LOCATION_PERMISSION_WHEN_IN_USE]: [true, false, true],
  [PermissionStatus.LOCATION_PERMISSION_DENIED]: [false, true, false],
  [PermissionStatus.LOCATION_PERMISSION_UNKNOWN_CASE]: [false, true, false],
  [PermissionStatus.LOCATION_PERMISSION_NOT_DETERMINED]: [false, false, false],
};

const notificationMeanings: Meanings<NotificationFlags> = {
  [PermissionStatus.NOTIFICATION_PERMISSION_NOT_DETERMINED]: [false, false],
  [PermissionStatus.NOTIFICATION_PERMISSION_DENIED]: [false, true],
  [PermissionStatus.NOTIFICATION_PERMISSION_AUTHORIZED]: [true, false],
};

function getMeaning<Flags>(meanings: Meanings<Flags>, status: PermissionStatus): Flags {
  const flags = meanings[status];
  if (!flags) throw new Error(`Unknown permission status ${status}`);
  return flags;
}

function syncLocationPermission(...[isEnabled, neverAskAgain, onlyWhileUsing]: LocationFlags) {
  const stored = getState().permissions;
  if (
    stored.locationPermissionEnabled === isEnabled &&
    stored.locationNeverAskAgain === neverAskAgain &&
    stored.locationPermissionEnabledOnlyWhileUsing === onlyWhileUsing
  ) {
    return;
  }
  dispatch(
    setLocationPermission({
      locationPermissionEnabled: isEnabled,
      locationNeverAskAgain: neverAskAgain,
      locationPermissionEnabledOnlyWhileUsing: onlyWhileUsing,
    }),
  );
}

function syncNotificationPermission(...[isEnabled, neverAskAgain]: NotificationFlags) {
  const stored = getState().permissions;
  // Allowed in the phone's settings, or on the phone before this one. There is nothing left to ask,
  // but the push service sends nothing until it is told.
  if (isEnabled && !stored.notificationAttemptedPermissionDialog) {
    dispatch(notificationTryPermissions());
  }
  if (
    stored.notificationPermissionEnabled === isEnabled &&
    stored.notificationNeverAskAgain === neverAskAgain
  ) {
    return;
  }
  resetAppNotificationOptions(isEnabled);
  dispatch(
    setNotificationPermission({
      notificationPermissionEnabled: isEnabled,
      notificationNeverAskAgain: neverAskAgain,
    }),
  );
}

/** If a request fails, the stored answers stay as they are. */
async function reportingFailure(step: string, ask: () => Promise<void>): Promise<void> {
  try {
    await ask();
  } catch (error) {
    userEnabledLogError(`Cannot ${step}: ${JSON.stringify(getErrorMessage(error))}`);
  }
}

export const setLocationPermissionStatus = () =>
  reportingFailure('setLocationPermissionStatus', async () => {
    const status = await permissions.getLocationPermissionStatus();
    syncLocationPermission(...getMeaning(locationMeanings, status));
  });

export const setNotificationsPermissionStatus = () =>
  reportingFailure('setNotificationsPermissionStatus', async () => {
    const status = await permissions.getNotificationsPermissionStatus();
    syncNotificationPermission(...getMeaning(notificationMeanings, status));
  });

/** Notices a permission that the app never asked for. A refusal isn't stored, so it still asks. */
export const noticeNotificationPermission = () =>
  reportingFailure('noticeNotificationPermission', async () => {
    const status = await permissions.getNotificationsPermissionStatus();
    const [isEnabled, neverAskAgain] = getMeaning(notificationMeanings, status);
    if (isEnabled) syncNotificationPermission(isEnabled, neverAskAgain);
  });

/** Updates the stored answers to what the traveller has chosen in the phone's settings. */
export async function setLocationAndNotificationsPermissions(): Promise<void> {
  await setLocationPermissionStatus();
  await setNotificationsPermissionStatus();
}

export const triggerLocationPermission = () =>
  reportingFailure('triggerLocationPermission', async () => {
    const status = await permissions.requestLocationPermission();
    syncLocationPermission(...getMeaning(locationMeanings, status));
  });

async function openSettings(name: string, open: () => Promise<void>): Promise<void> {
  try {
    await open();
  } catch {
    userEnabledLogError(`Cannot open ${name}`);
  }
}

/** Opens the app's own page in the phone's settings. */
export const openAppSettings = () =>
  openSettings('app-settings', () =>
    isIOS ? links.open('app-settings:') : permissions.openAppDetailsSettings(),
  );

/** Opens the page where iPhones keep the tracking permission. */
export const openPrivacySettings = () =>
  openSettings('privacy settings', () => links.open('App-Prefs:Privacy'));

/** The phone won't ask again, so the screen has to lead to the settings. */
export const shouldShowEnableLocationsCustomDialog = (neverAskAgain: boolean, isEnabled: boolean) =>
  neverAskAgain && !isEnabled;

/**
 * Asks once whether the app may track. If the traveller has already switched analytics off, that
 * stays.
 */
export async function setTrackingTransparencyStatus(): Promise<void> {
  const known = await permissions.getTrackingStatus();
  const answer = known === 'not-determined' ? await permissions.requestTracking() : known;
  setAnalyticsFlag(answer !== 'denied' && getState().app.analyticsFlag);
}

/**
 * On iPhones the analytics consent follows the tracking permission, which the traveller can change
 * in the phone's settings at any time. Never asks.
 */
export const followTrackingPermission = () =>
  reportingFailure('followTrackingPermission', async () => {
    const answer = await permissions.getTrackingStatus();
    if (answer === 'denied') setAnalyticsFlag(false);
    if (answer === 'authorized') setAnalyticsFlag(true);
  });
