/*
 * Maps the names of the bookings screens to functions that return their components. Calling an
 * entry hands over the component itself and renders nothing, so whoever holds the table can put
 * off touching a component until its screen is needed.
 */
import type { ScreenMakers } from '@/core/navigation/screenProps';

import { BookingAddedConfirmationScreen } from './BookingAddedConfirmationScreen';
import { BookingConfirmationScreen } from './BookingConfirmationScreen';
import { BookingDetailsScreen } from './BookingDetailsScreen';
import { BookingRemovedConfirmationScreen } from './BookingRemovedConfirmationScreen';
import { FindBookingScreen } from './FindBookingScreen';
import { JourneyBreakdownScreen } from './JourneyBreakdownScreen';
import { ManageBookingMenuScreen } from './ManageBookingMenuScreen';
import { ReceiptScreen } from './ReceiptScreen';
import { TicketsScreen } from './TicketsScreen';
import { YourBookingsScreen } from './YourBookingsScreen';

/**
 * The check with satisfies holds the table to ScreenMakers but keeps its exact keys in the type,
 * where an annotation would replace them with those of ScreenMakers.
 */
export const bookingsScreens = {
  BookingAddedConfirmationScreen: () => BookingAddedConfirmationScreen,
  BookingConfirmationScreen: () => BookingConfirmationScreen,
  BookingDetailsScreen: () => BookingDetailsScreen,
  BookingRemovedConfirmationScreen: () => BookingRemovedConfirmationScreen,
  FindBookingScreen: () => FindBookingScreen,
  ManageBookingMenuScreen: () => ManageBookingMenuScreen,
  ReceiptScreen: () => ReceiptScreen,
  JourneyBreakdownScreen: () => JourneyBreakdownScreen,
  TicketsScreen: () => TicketsScreen,
  YourBookingsScreen: () => YourBookingsScreen,
} satisfies ScreenMakers;
