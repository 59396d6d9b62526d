import type { SearchType } from '@/data/bookings/state';

declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    BookingDetailsScreen: {
      pnr: string;
      searchType: SearchType;
      /** The reason of the disruption that led the traveller here. */
      disruptionType?: string;
    };
  }
}
