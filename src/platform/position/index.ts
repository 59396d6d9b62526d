import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

import { isIOS } from '@/config/device';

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
 * answer. Android would ask whoever allowed only the approximate location for the precise one.
 */
export const getPosition: GetPosition = async options => {
  if (isIOS) await requestForegroundPermissionsAsync();
  const { coords } = await inTime(LONGEST_SEARCH_MS, locate(options));
  return { latitude: coords.latitude, longitude: coords.longitude };
};
