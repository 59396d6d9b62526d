/*
 * Maps each passenger information screen name to a function returning its component, and
 * `satisfies` checks the map against `ScreenMakers` without widening its keys.
 */
import type { ScreenMakers } from '@/core/navigation/screenProps';

import { AdvancePassengerInformationFormScreen } from './AdvancePassengerInformationFormScreen';
import { PassengerInformationSelectScreen } from './PassengerInformationSelectScreen';

export const passengerInformationScreens = {
  AdvancePassengerInformationFormScreen: () => AdvancePassengerInformationFormScreen,
  PassengerInformationSelectScreen: () => PassengerInformationSelectScreen,
} satisfies ScreenMakers;
