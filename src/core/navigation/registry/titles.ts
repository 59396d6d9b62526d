import type { TranslationKey } from '@/localisation';

import type { ScreenName } from '../names';

/** What the screens to come are called, where one that stands already leads to them. */
export const titles: Partial<Record<ScreenName, TranslationKey>> = {
  AppSettingsScreen: 'more.vireo.label.appSettings',
  ClubCorvantaScreen: 'more.label.clubCorvanta',
  CookiePolicyScreen: 'tandc.label.cookies',
  DigitalCardScreen: 'moreHeaders.digitalCard',
  HelpAndFeedbackScreen: 'more.label.helpAndFeedback',
  JourneyBreakdownScreen: 'journeyBreakdownScreen.nav.title',
  LiveTrainTimesScreen: 'more.label.liveTrainTimes',
  ManageBookingMenuScreen: 'bookingSummary.manageBooking',
  PassengerInformationSelectScreen: 'passengerInformationSelectDetails.non.api.title',
  PrivacyManagerScreen: 'privacyManagerScreen.label.screenTitle',
  PrivacyPolicyScreen: 'tandc.label.privacy',
  RegisterScreen: 'registerScreen.title.screen',
  SubscriptionPassScreen: 'more.label.subscriptionPass',
  TermsAndConditionsScreen: 'tandc.label.tandc',
  TravelNewsScreen: 'more.label.travelNews',
  YourAccountScreen: 'more.label.yourAccount',
};
