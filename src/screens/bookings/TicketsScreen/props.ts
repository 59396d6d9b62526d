import type { JourneyDirection } from '@/data/bookings/constants';
import type { AddOnLeg, Leg, SearchType } from '@/data/bookings/state';

declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    TicketsScreen: {
      pnr: string;
      searchType: SearchType;
      /** The train to show first, and its direction. By default the next one. */
      genericLeg?: Leg | AddOnLeg;
      direction?: JourneyDirection;
      /** Whether the train is a connecting local one. */
      isABS?: boolean;
    };
  }
}
