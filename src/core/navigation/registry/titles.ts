import type { TranslationKey } from '@/localisation';

import type { ScreenName } from '../names';

/** Titles of screens that don't exist yet but can already be opened. */
export const titles: Partial<Record<ScreenName, TranslationKey>> = {
  AppSettingsScreen: 'more.vireo.label.appSettings',
  ClubCorvantaScreen: 'more.label.clubCorvanta',
  CookiePolicyScreen: 'tandc.label.cookies',
  DigitalCardScreen: 'moreHeaders.digitalCard',
  JourneyBreakdownScreen: 'journeyBreakdownScreen.nav.title',
  LiveTrainTimesScreen: 'more.label.liveTrainTimes',
  PrivacyManagerScreen: 'privacyManagerScreen.label.screenTitle',
  PrivacyPolicyScreen: 'tandc.label.privacy',
  RegisterScreen: 'registerScreen.title.screen',
  TravelNewsScreen: 'more.label.travelNews',
  YourAccountScreen: 'more.label.yourAccount',
};
