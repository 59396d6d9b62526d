import type { JourneyEnd, SearchJourney, Station } from '@/stations';

declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    /** All are missing if a notification opened the screen. Then it only remembers the choice. */
    StationSelectorScreen: {
      /** The journey in the form. Only stations that connect with its other end are offered. */
      journey?: SearchJourney;
      onSelect?: (station: Station, type: JourneyEnd) => void;
      /** Which end of the journey is being chosen. */
      type?: JourneyEnd;
    };
  }
}
