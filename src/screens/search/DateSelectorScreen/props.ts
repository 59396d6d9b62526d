import type { CalendarMode } from '@/components/shared/Calendar';
import type { SelectedDates } from '@/screens/search/rules/buildSearchQuery';

declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    DateSelectorScreen: {
      /** The UIC codes of the two stations. */
      origin?: string;
      destination?: string;
      initialDates?: SelectedDates;
      /** "period" if the traveller came to choose the return date. */
      mode?: CalendarMode;
      /** Called once, when the traveller saves. */
      onSelect?: (dates: SelectedDates) => void;
    };
  }
}
