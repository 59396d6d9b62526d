/*
 * Finds the position in the browser, once the simulated phone's location permission has been
 * granted.
 */
import { inTime } from '../inTime';
import { permissions, PermissionStatus } from '../permissions';
import type { GetPosition, PositionOptions } from './contract';
import { LONGEST_SEARCH_MS } from './contract';

const { GRANTED, LOCATION_PERMISSION_WHEN_IN_USE } = PermissionStatus;
/**
 * LOCATION_PERMISSION_ALWAYS is not needed, since the browser's permissions turn 'granted' into
 * one of these two.
 */
const allowed: PermissionStatus[] = [GRANTED, LOCATION_PERMISSION_WHEN_IN_USE];

const locate = (options: PositionOptions) =>
  new Promise<GeolocationPosition>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(resolve, reject, options);
  });

/** Asks the simulated phone first. Then the browser asks its own question. */
export const getPosition: GetPosition = async options => {
  const answer = await permissions.requestLocationPermission();
  // Stops here on a refusal, so the browser's own question never appears after it.
  if (!allowed.includes(answer)) throw new Error('The traveller refused the location');

  const { coords } = await inTime(LONGEST_SEARCH_MS, locate(options));
  return { latitude: coords.latitude, longitude: coords.longitude };
};
