/*
 * Translates the four possible permission answers into the status strings of the phone's system.
 * Location has one table for each system, while notifications share a table in which a single
 * entry depends on the system. The phone and browser permission modules both go through the two
 * functions here.
 */
import { isAndroid } from '@/config/device';

import type { PermissionAnswer } from '../recorder/contract';

/** The system's answers, with the system's names. */
export const PermissionStatus = {
  GRANTED: 'granted',
  DENIED: 'denied',
  NEVER_ASK_AGAIN: 'never_ask_again',
  LOCATION_PERMISSION_ALWAYS: 'LOCATION_PERMISSION_ALWAYS',
  LOCATION_PERMISSION_WHEN_IN_USE: 'LOCATION_PERMISSION_WHEN_IN_USE',
  LOCATION_PERMISSION_NOT_DETERMINED: 'LOCATION_PERMISSION_NOT_DETERMINED',
  LOCATION_PERMISSION_DENIED: 'LOCATION_PERMISSION_DENIED',
  LOCATION_PERMISSION_UNKNOWN_CASE: 'LOCATION_PERMISSION_UNKNOWN_CASE',
  NOTIFICATION_PERMISSION_NOT_DETERMINED: 'NOTIFICATION_PERMISSION_NOT_DETERMINED',
  NOTIFICATION_PERMISSION_DENIED: 'NOTIFICATION_PERMISSION_DENIED',
  NOTIFICATION_PERMISSION_AUTHORIZED: 'NOTIFICATION_PERMISSION_AUTHORIZED',
} as const;

/**
 * Shares its name with the object above, so one import serves as both the value and the union of
 * its strings.
 */
export type PermissionStatus = (typeof PermissionStatus)[keyof typeof PermissionStatus];

/**
 * Android has no separate status for a question that was never asked, so 'undetermined' reads as
 * DENIED, and only 'blocked' tells callers that asking again is pointless.
 */
const androidLocation: Record<PermissionAnswer, PermissionStatus> = {
  granted: PermissionStatus.GRANTED,
  denied: PermissionStatus.DENIED,
  undetermined: PermissionStatus.DENIED,
  blocked: PermissionStatus.NEVER_ASK_AGAIN,
};

/**
 * 'denied' and 'blocked' end up the same here. 'granted' means while in use, as the answer carries
 * no scope.
 */
const iosLocation: Record<PermissionAnswer, PermissionStatus> = {
  granted: PermissionStatus.LOCATION_PERMISSION_WHEN_IN_USE,
  denied: PermissionStatus.LOCATION_PERMISSION_DENIED,
  undetermined: PermissionStatus.LOCATION_PERMISSION_NOT_DETERMINED,
  blocked: PermissionStatus.LOCATION_PERMISSION_DENIED,
};

export const getLocationStatus = (answer: PermissionAnswer): PermissionStatus =>
  (isAndroid ? androidLocation : iosLocation)[answer];

/**
 * Built once when the module loads, so isAndroid is fixed here at that moment, whereas
 * getLocationStatus reads it on each call.
 */
const notifications: Record<PermissionAnswer, PermissionStatus> = {
  granted: PermissionStatus.NOTIFICATION_PERMISSION_AUTHORIZED,
  denied: PermissionStatus.NOTIFICATION_PERMISSION_DENIED,
  blocked: PermissionStatus.NOTIFICATION_PERMISSION_DENIED,
  // Android only reports whether notifications are on. If not, they count as permanently refused.
  undetermined: isAndroid
    ? PermissionStatus.NOTIFICATION_PERMISSION_DENIED
    : PermissionStatus.NOTIFICATION_PERMISSION_NOT_DETERMINED,
};

export const getNotificationsStatus = (answer: PermissionAnswer): PermissionStatus =>
  notifications[answer];
