/*
 * Asks for the phone's position once, with options that depend on the platform, and reports
 * failures that carry a message.
 */
import { ANALYTICS_EVENT, sendDataLayer } from '@/analytics';
import { isAndroid, PLATFORM_NAME } from '@/config/device';
import { getErrorMessage } from '@/core/services/logError';
import { getPosition } from '@/platform/position';
import type { Position, PositionOptions } from '@/platform/position/contract';

/**
 * The maximumAge is in milliseconds: a position up to 10 seconds old will do.
 */
const options: PositionOptions = isAndroid
  ? { enableHighAccuracy: false }
  : { enableHighAccuracy: true, maximumAge: 10_000 };

function reportFailure(failure?: { message?: string }): void {
  if (!failure?.message) return;
  const error = getErrorMessage(failure);
  void sendDataLayer({ event: ANALYTICS_EVENT.GEOLOCATION_FAILURE, device: PLATFORM_NAME, error });
}

/** Calls back with the phone's position, or with undefined if it can't be determined. */
export function getCurrentLocation(callback?: (position?: Position) => void): null | undefined {
  if (!callback) return null;

  // The failure handler is the second argument of then, so an error thrown by the callback itself
  // doesn't call it again.
  getPosition(options).then(callback, (failure?: { message?: string }) => {
    reportFailure(failure);
    callback();
  });
  return undefined;
}
