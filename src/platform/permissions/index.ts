/*
 * Reads and requests the phone's location, notification and tracking permissions through the Expo
 * packages. Each answer is first reduced to one of four words by readAnswer, and the tables in
 * status.ts and tracking.ts then translate that word into the status names callers expect. Nothing
 * is kept between calls.
 */
import * as Location from 'expo-location';
import {
  getPermissionsAsync as getNotificationsAnswer,
  requestPermissionsAsync as requestNotifications,
} from 'expo-notifications/build/NotificationPermissions';
import * as Tracking from 'expo-tracking-transparency';
import { Linking } from 'react-native';

import { isAndroid } from '@/config/device';

import type { PermissionAnswer } from '../recorder/contract';
import type { Permissions, TrackingStatus } from './contract';
import { getLocationStatus, getNotificationsStatus, PermissionStatus } from './status';
import { isTrackingAllowed, trackingStatus } from './tracking';

export { PermissionStatus } from './status';

type Answer = { status: string; granted: boolean; canAskAgain: boolean };

/**
 * The order matters, because granted wins whatever status says. With granted false, status
 * 'denied' and canAskAgain false the result is 'blocked', which getLocationStatus turns into
 * NEVER_ASK_AGAIN on Android.
 */
function readAnswer({ status, granted, canAskAgain }: Answer): PermissionAnswer {
  if (granted) return 'granted';
  if (status === 'undetermined') return 'undetermined';
  return canAskAgain ? 'denied' : 'blocked';
}

/**
 * The 'always' scope has to be checked first. readAnswer would reduce it to 'granted', which reads
 * as LOCATION_PERMISSION_WHEN_IN_USE on an iPhone.
 */
const readLocation = (answer: Location.LocationPermissionResponse): PermissionStatus =>
  answer.ios?.scope === 'always'
    ? PermissionStatus.LOCATION_PERMISSION_ALWAYS
    : getLocationStatus(readAnswer(answer));

/** The package always answers "granted" on Android, which has no such permission. */
const readTracking = async (ask: () => Promise<Answer>): Promise<TrackingStatus> =>
  isAndroid ? 'unavailable' : trackingStatus[readAnswer(await ask())];

export const permissions: Permissions = {
  getLocationPermissionStatus: async () =>
    readLocation(await Location.getForegroundPermissionsAsync()),
  requestLocationPermission: async () =>
    readLocation(await Location.requestForegroundPermissionsAsync()),
  getNotificationsPermissionStatus: async () =>
    getNotificationsStatus(readAnswer(await getNotificationsAnswer())),
  requestNotificationsPermission: async () =>
    getNotificationsStatus(readAnswer(await requestNotifications())),
  getTrackingStatus: () => readTracking(Tracking.getTrackingPermissionsAsync),
  requestTracking: () => readTracking(Tracking.requestTrackingPermissionsAsync),
  openAppDetailsSettings: () => Linking.openSettings(),
};

export const getTrackingTransparencyStatus = () => isTrackingAllowed(permissions);
