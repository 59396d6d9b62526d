import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

import { inTime } from '../inTime';
import type { GetPosition, PositionOptions } from './contract';
import { LONGEST_SEARCH_MS } from './contract';

async function locate({ enableHighAccuracy, maximumAge }: PositionOptions) {
  const recent = maximumAge ? await getLastKnownPositionAsync({ maxAge: maximumAge }) : null;
  return (
    recent ??
    getCurrentPositionAsync({ accuracy: enableHighAccuracy ? Accuracy.High : Accuracy.Balanced })
  );
}

/**
 * iPhones only return a position after the traveller was asked. There is no time limit for the
 * answer.
 */
export const getPosition: GetPosition = async options => {
  await requestForegroundPermissionsAsync();
  const { coords } = await inTime(LONGEST_SEARCH_MS, locate(options));
  return { latitude: coords.latitude, longitude: coords.longitude };
};
