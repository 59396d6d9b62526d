/*
 * Checks that a granted tracking permission reads differently on the two systems.
 */
import * as device from '@/config/device';

import { permissions } from '.';

jest.mock('@/config/device', () => ({ __esModule: true, isAndroid: false }));
// There is no canAskAgain here, since granted decides before it is looked at.
jest.mock('expo-tracking-transparency', () => ({
  getTrackingPermissionsAsync: async () => ({ status: 'granted', granted: true }),
}));

// "authorized" would switch analytics on again at every start.
test.each([
  [false, 'authorized'],
  [true, 'unavailable'],
])('a granted tracking permission, on Android: %s, reads as %s', async (isAndroid, status) => {
  // This works after the import because readTracking looks at isAndroid on each call.
  jest.replaceProperty(device, 'isAndroid', isAndroid);
  expect(await permissions.getTrackingStatus()).toBe(status);
});
