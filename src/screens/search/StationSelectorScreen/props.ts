import type { JourneyEnd, SearchJourney, Station } from '@/stations';

declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    /** A notification opens it with none of these: then it only remembers the choice. */
    StationSelectorScreen: {
      /** The form's journey: the stations on offer connect with its other end. */
      journey?: SearchJourney;
      onSelect?: (station: Station, type: JourneyEnd) => void;
      /** The end that is being chosen. */
      type?: JourneyEnd;
    };
  }
}
