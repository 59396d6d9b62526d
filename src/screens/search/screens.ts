import type { ScreenMakers } from '@/core/navigation/screenProps';

import { BookingMagnetScreen } from './BookingMagnetScreen';
import { BPAScreen } from './BPAScreen';
import { DateSelectorScreen } from './DateSelectorScreen';
import { LFFScreen } from './LFFScreen';
import { MYBScreen } from './MYBScreen';
import { PassengerSelectorScreen } from './PassengerSelectorScreen';
import { StationSelectorScreen } from './StationSelectorScreen';

export const searchScreens: ScreenMakers = {
  BookingMagnetScreen: () => BookingMagnetScreen,
  BPAScreen: () => BPAScreen,
  DateSelectorScreen: () => DateSelectorScreen,
  LFFScreen: () => LFFScreen,
  MYBScreen: () => MYBScreen,
  PassengerSelectorScreen: () => PassengerSelectorScreen,
  StationSelectorScreen: () => StationSelectorScreen,
};
