import type { ScreenMakers } from '@/core/navigation/screenProps';

import { BookingMagnetScreen } from './BookingMagnetScreen';
import { BPAScreen } from './BPAScreen';
import {
  CookiePolicyScreen,
  LiveTrainTimesScreen,
  LuggageScreen,
  PrivacyPolicyScreen,
  TessarineMagazineScreen,
  TravelNewsScreen,
  VerdelScreen,
} from './ContentPages';
import { DateSelectorScreen } from './DateSelectorScreen';
import { LFFScreen } from './LFFScreen';
import { MYBScreen } from './MYBScreen';
import { OnBoardMenuScreen } from './OnBoardMenuScreen';
import { PassengerSelectorScreen } from './PassengerSelectorScreen';
import { StationSelectorScreen } from './StationSelectorScreen';

export const searchScreens = {
  BookingMagnetScreen: () => BookingMagnetScreen,
  BPAScreen: () => BPAScreen,
  CookiePolicyScreen: () => CookiePolicyScreen,
  DateSelectorScreen: () => DateSelectorScreen,
  LFFScreen: () => LFFScreen,
  LiveTrainTimesScreen: () => LiveTrainTimesScreen,
  LuggageScreen: () => LuggageScreen,
  MYBScreen: () => MYBScreen,
  OnboardMenuScreen: () => OnBoardMenuScreen,
  PassengerSelectorScreen: () => PassengerSelectorScreen,
  PrivacyPolicyScreen: () => PrivacyPolicyScreen,
  StationSelectorScreen: () => StationSelectorScreen,
  TessarineMagazineScreen: () => TessarineMagazineScreen,
  TravelNewsScreen: () => TravelNewsScreen,
  VerdelScreen: () => VerdelScreen,
} satisfies ScreenMakers;
