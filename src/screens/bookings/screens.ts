import type { ScreenMakers } from '@/core/navigation/screenProps';

import { BookingAddedConfirmationScreen } from './BookingAddedConfirmationScreen';
import { BookingRemovedConfirmationScreen } from './BookingRemovedConfirmationScreen';
import { FindBookingScreen } from './FindBookingScreen';
import { YourBookingsScreen } from './YourBookingsScreen';

export const bookingsScreens: ScreenMakers = {
  BookingAddedConfirmationScreen: () => BookingAddedConfirmationScreen,
  BookingRemovedConfirmationScreen: () => BookingRemovedConfirmationScreen,
  FindBookingScreen: () => FindBookingScreen,
  YourBookingsScreen: () => YourBookingsScreen,
};
