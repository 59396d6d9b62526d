import type { ScreenMakers } from '@/core/navigation/screenProps';

import { BookingMagnetScreen } from './BookingMagnetScreen';
import { MYBScreen } from './MYBScreen';
import { PassengerSelectorScreen } from './PassengerSelectorScreen';
import { StationSelectorScreen } from './StationSelectorScreen';

export const searchScreens: ScreenMakers = {
  BookingMagnetScreen: () => BookingMagnetScreen,
  MYBScreen: () => MYBScreen,
  PassengerSelectorScreen: () => PassengerSelectorScreen,
  StationSelectorScreen: () => StationSelectorScreen,
};
