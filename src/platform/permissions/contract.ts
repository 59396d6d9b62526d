/*
 * Sets the shape that the phone and browser implementations of the permissions share.
 */
import type { PermissionStatus } from './status';

export type TrackingStatus =
  | 'authorized'
  | 'denied'
  | 'restricted'
  | 'not-determined'
  | 'unavailable';

export interface Permissions {
  /**
   * The get calls read the current answer, while their request partners may put a question to the
   * traveller first.
   */
  getLocationPermissionStatus: () => Promise<PermissionStatus>;
  requestLocationPermission: () => Promise<PermissionStatus>;
  getNotificationsPermissionStatus: () => Promise<PermissionStatus>;
  requestNotificationsPermission: () => Promise<PermissionStatus>;
  getTrackingStatus: () => Promise<TrackingStatus>;
  requestTracking: () => Promise<TrackingStatus>;
  /** Opens the app's page in the settings of an Android phone. */
  openAppDetailsSettings: () => Promise<void>;
}
