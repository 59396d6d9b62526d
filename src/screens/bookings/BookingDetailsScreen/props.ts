import type { SearchType } from '@/data/bookings/state';

declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    BookingDetailsScreen: {
      pnr: string;
      searchType: SearchType;
      /** The disruption reason of the card that opened this screen. */
      disruptionType?: string;
    };
  }
}
