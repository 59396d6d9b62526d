import type { ScreenMakers } from '@/core/navigation/screenProps';

import { BookingAddedConfirmationScreen } from './BookingAddedConfirmationScreen';
import { BookingConfirmationScreen } from './BookingConfirmationScreen';
import { BookingDetailsScreen } from './BookingDetailsScreen';
import { BookingRemovedConfirmationScreen } from './BookingRemovedConfirmationScreen';
import { FindBookingScreen } from './FindBookingScreen';
import { TicketsScreen } from './TicketsScreen';
import { YourBookingsScreen } from './YourBookingsScreen';

export const bookingsScreens: ScreenMakers = {
  BookingAddedConfirmationScreen: () => BookingAddedConfirmationScreen,
  BookingConfirmationScreen: () => BookingConfirmationScreen,
  BookingDetailsScreen: () => BookingDetailsScreen,
  BookingRemovedConfirmationScreen: () => BookingRemovedConfirmationScreen,
  FindBookingScreen: () => FindBookingScreen,
  TicketsScreen: () => TicketsScreen,
  YourBookingsScreen: () => YourBookingsScreen,
};
