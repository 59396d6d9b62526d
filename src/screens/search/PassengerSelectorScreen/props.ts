/*
 * Adds this screen's props to the navigator's ScreenProps by declaration merging. Both are
 * optional, so the screen also opens without them.
 */
import type { PassengerCounts } from '@/screens/search/rules/passengers';

declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    PassengerSelectorScreen: {
      initPassengers?: PassengerCounts;
      /** Called once, when the traveller confirms. */
      onSubmit?: (passengers: PassengerCounts, isInvalidPassengersPassCombination: boolean) => void;
    };
  }
}
