import type { JourneyDirection } from '@/data/bookings/constants';
import type { AddOnLeg, Leg, SearchType } from '@/data/bookings/state';

declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    TicketsScreen: {
      pnr: string;
      searchType: SearchType;
      /** The train to open on, with its direction; without them the next one. */
      genericLeg?: Leg | AddOnLeg;
      direction?: JourneyDirection;
      /** The train is a connecting local one. */
      isABS?: boolean;
    };
  }
}
