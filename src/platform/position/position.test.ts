/*
 * Checks the phone's getPosition: when it asks for permission, when it settles for a known
 * position and when it gives up. The Expo package is mocked and time is simulated, so long waits
 * pass at once. Tests start as an iPhone unless they replace isIOS.
 */
import * as Location from 'expo-location';

import * as device from '@/config/device';

import { getPosition } from '.';

// Mocked functions return undefined until a test gives them a result.
jest.mock('expo-location');
jest.mock('@/config/device', () => ({ __esModule: true, isIOS: true }));

const location = jest.mocked(Location);
const found = {
  coords: { latitude: 50.9, longitude: 4.3, accuracy: 12 },
} as Location.LocationObject;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('asks the traveller first, and waits as long as it takes to answer', async () => {
  // The promise below assigns the real function at once, so the test decides when the traveller
  // answers.
  let allow: () => void = () => undefined;
  location.requestForegroundPermissionsAsync.mockReturnValueOnce(
    new Promise(resolve => (allow = () => resolve({} as Location.LocationPermissionResponse))),
  );
  location.getCurrentPositionAsync.mockResolvedValueOnce(found);
  const position = getPosition({ enableHighAccuracy: false });
  // Four times the search limit of 15,000 ms, which shows that the limit doesn't run during the
  // question.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(location.getCurrentPositionAsync).not.toHaveBeenCalled();

  allow();
  await expect(position).resolves.toEqual({ latitude: 50.9, longitude: 4.3 });
});

it('never asks on Android, where the approximate location is enough', async () => {
  jest.replaceProperty(device, 'isIOS', false);
  // Forgets the calls of the earlier test, which would otherwise fail the check below.
  location.requestForegroundPermissionsAsync.mockClear();
  location.getCurrentPositionAsync.mockResolvedValueOnce(found);
  await getPosition({ enableHighAccuracy: false });
  expect(location.requestForegroundPermissionsAsync).not.toHaveBeenCalled();
  // Makes isIOS true again for the tests that follow.
  jest.restoreAllMocks();
});

it('accepts a position that is recent enough', async () => {
  location.getLastKnownPositionAsync.mockResolvedValueOnce(found);
  // No current position is prepared, so these coordinates can only come from the last known one.
  await expect(getPosition({ enableHighAccuracy: true, maximumAge: 10_000 })).resolves.toEqual({
    latitude: 50.9,
    longitude: 4.3,
  });
  expect(location.getLastKnownPositionAsync).toHaveBeenCalledWith({ maxAge: 10_000 });
});

it('gives up after fifteen seconds', async () => {
  location.getCurrentPositionAsync.mockReturnValueOnce(new Promise(() => undefined));
  // The catch is attached before time moves on, so the rejection is never left unhandled.
  const failure = getPosition({ enableHighAccuracy: false }).catch((error: unknown) => error);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await failure).toEqual(new Error('No answer in time'));
});
