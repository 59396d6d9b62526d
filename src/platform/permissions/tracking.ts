/*
 * Translates permission answers into tracking statuses and decides from them whether tracking is
 * allowed.
 */
import type { PermissionAnswer } from '../recorder/contract';
import type { Permissions, TrackingStatus } from './contract';

/**
 * Both refusals become 'denied', so callers can't tell whether asking again would help.
 */
export const trackingStatus: Record<PermissionAnswer, TrackingStatus> = {
  granted: 'authorized',
  denied: 'denied',
  blocked: 'denied',
  undetermined: 'not-determined',
};

/** Systems without this permission allow tracking. */
export const isTrackingAllowed = async ({ getTrackingStatus }: Permissions): Promise<boolean> =>
  ['authorized', 'unavailable'].includes(await getTrackingStatus());
