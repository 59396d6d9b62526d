/*
 * Adds the props that ManageBookingMenuScreen takes to the shared ScreenProps.
 */
import type { SearchType } from '@/data/bookings/state';

declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    ManageBookingMenuScreen: { pnr: string; lastName: string; searchType: SearchType };
  }
}
