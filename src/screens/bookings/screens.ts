import type { ScreenMakers } from '@/core/navigation/screenProps';

import { YourBookingsScreen } from './YourBookingsScreen';

export const bookingsScreens: ScreenMakers = {
  YourBookingsScreen: () => YourBookingsScreen,
};
