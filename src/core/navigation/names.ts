/** All screen names. Screens open each other only by name. */

// Application core
export const MarketSelectorScreen = 'MarketSelectorScreen';
export const NavBar = 'NavBar';
export const ForceUpgradeScreen = 'ForceUpgradeScreen';
export const DevMenuScreen = 'DevMenuScreen';

// Stations
export const StationSelectorScreen = 'StationSelectorScreen';

// Bookings and tickets
export const BookingDetailsScreen = 'BookingDetailsScreen';
export const BookingRemovedConfirmationScreen = 'BookingRemovedConfirmationScreen';
export const ReceiptScreen = 'ReceiptScreen';
export const ManageBookingMenuScreen = 'ManageBookingMenuScreen';
export const BookingAddedConfirmationScreen = 'BookingAddedConfirmationScreen';
export const YourBookingsScreen = 'YourBookingsScreen';
export const FindBookingScreen = 'FindBookingScreen';
export const TicketsScreen = 'TicketsScreen';
export const JourneyBreakdownScreen = 'JourneyBreakdownScreen';

// Journey search and web-view flows
export const DateSelectorScreen = 'DateSelectorScreen';
export const OnboardMenuScreen = 'OnboardMenuScreen';
export const CookiePolicyScreen = 'CookiePolicyScreen';
export const PrivacyPolicyScreen = 'PrivacyPolicyScreen';
export const LFFScreen = 'LFFScreen';
export const TessarineMagazineScreen = 'TessarineMagazineScreen';
export const BPAScreen = 'BPAScreen';
export const VerdelScreen = 'VerdelScreen';
export const LuggageScreen = 'LuggageScreen';
export const MYBScreen = 'MYBScreen';
export const LiveTrainTimesScreen = 'LiveTrainTimesScreen';
export const TravelNewsScreen = 'TravelNewsScreen';
export const PassengerSelectorScreen = 'PassengerSelectorScreen';
export const BookingMagnetScreen = 'BookingMagnetScreen';
export const BookingConfirmationScreen = 'BookingConfirmationScreen';

// Dashboard
export const DashboardScreen = 'DashboardScreen';

// Loyalty club and More tab
export const LoyaltyCardScreen = 'LoyaltyCardScreen';
export const LoyaltyCardInfoScreen = 'LoyaltyCardInfoScreen';
export const MoreScreen = 'MoreScreen';
export const SpendRewardPointsScreen = 'SpendRewardPointsScreen';
export const JoinClubCorvantaInfoScreen = 'JoinClubCorvantaInfoScreen';
export const ShareYourPointsScreen = 'ShareYourPointsScreen';
export const ClaimMissingPointsScreen = 'ClaimMissingPointsScreen';
export const ClubCorvantaScreen = 'ClubCorvantaScreen';
export const SpendPointsScreen = 'SpendPointsScreen';
export const PointsStatementScreen = 'PointsStatementScreen';
export const ClubLevelsScreen = 'ClubLevelsScreen';
export const PartnerOffersScreen = 'PartnerOffersScreen';
export const RewardPointsScreen = 'RewardPointsScreen';
export const DigitalCardScreen = 'DigitalCardScreen';
export const DigitalCardQRCodeInfoScreen = 'DigitalCardQRCodeInfoScreen';

// Account
export const VerifyEmailScreen = 'VerifyEmailScreen';
export const ResetPasswordScreen = 'ResetPasswordScreen';
export const DeleteAccountScreen = 'DeleteAccountScreen';
export const AccountDeletedScreen = 'AccountDeletedScreen';
export const AccountOptionsScreen = 'AccountOptionsScreen';
export const ChangeEmailScreen = 'ChangeEmailScreen';
export const PersonalInformationScreen = 'PersonalInformationScreen';
export const SecondContactScreen = 'SecondContactScreen';
export const SavedPassengersScreen = 'SavedPassengersScreen';
export const SavedCardsScreen = 'SavedCardsScreen';
export const LeaveLoyaltyScreen = 'LeaveLoyaltyScreen';
export const RegisterScreen = 'RegisterScreen';
export const ForgottenPasswordScreen = 'ForgottenPasswordScreen';
export const VerifyPasswordResetScreen = 'VerifyPasswordResetScreen';
export const YourDetailsScreen = 'YourDetailsScreen';
export const YourAccountScreen = 'YourAccountScreen';
export const LocationSettingsScreen = 'LocationSettingsScreen';
export const ChangePasswordScreen = 'ChangePasswordScreen';
export const HelpAndFeedbackScreen = 'HelpAndFeedbackScreen';
export const TermsAndConditionsScreen = 'TermsAndConditionsScreen';
export const LoginScreen = 'LoginScreen';
export const ViewSubscriptionsScreen = 'ViewSubscriptionsScreen';
export const SubscriptionPassScreen = 'SubscriptionPassScreen';
export const StopEarningRewardPointsScreen = 'StopEarningRewardPointsScreen';
export const LoginSplashScreen = 'LoginSplashScreen';

// Advance passenger information
export const PassengerInformationSelectScreen = 'PassengerInformationSelectScreen';
export const AdvancePassengerInformationFormScreen = 'AdvancePassengerInformationFormScreen';

// Settings, consent and design gallery
export const GDPRSplashScreen = 'GDPRSplashScreen';
export const WhatsNewScreen = 'WhatsNewScreen';
export const AppSettingsScreen = 'AppSettingsScreen';
export const PrivacyManagerScreen = 'PrivacyManagerScreen';
export const RebrandScreen = 'RebrandScreen';
export const NotificationSettingsScreen = 'NotificationSettingsScreen';
export const EnableNotificationsScreen = 'EnableNotificationsScreen';

// Known names without a screen. Nothing opens them.
export const IndirectJourneyDetailsScreen = 'IndirectJourneyDetailsScreen';
export const YourBookings = 'YourBookings';
export const PromoDetailScreen = 'PromoDetailScreen';
export const PurchaseSubscriptionsScreen = 'PurchaseSubscriptionsScreen';
export const ChangePersonalDetailsScreen = 'ChangePersonalDetailsScreen';

/** The names that can be opened. */
export const REGISTERED_SCREENS = [
  MarketSelectorScreen,
  NavBar,
  ForceUpgradeScreen,
  DevMenuScreen,
  StationSelectorScreen,
  BookingDetailsScreen,
  BookingRemovedConfirmationScreen,
  ReceiptScreen,
  ManageBookingMenuScreen,
  BookingAddedConfirmationScreen,
  YourBookingsScreen,
  FindBookingScreen,
  TicketsScreen,
  JourneyBreakdownScreen,
  DateSelectorScreen,
  OnboardMenuScreen,
  CookiePolicyScreen,
  PrivacyPolicyScreen,
  LFFScreen,
  TessarineMagazineScreen,
  BPAScreen,
  VerdelScreen,
  LuggageScreen,
  MYBScreen,
  LiveTrainTimesScreen,
  TravelNewsScreen,
  PassengerSelectorScreen,
  BookingMagnetScreen,
  BookingConfirmationScreen,
  DashboardScreen,
  LoyaltyCardScreen,
  LoyaltyCardInfoScreen,
  MoreScreen,
  SpendRewardPointsScreen,
  JoinClubCorvantaInfoScreen,
  ShareYourPointsScreen,
  ClaimMissingPointsScreen,
  ClubCorvantaScreen,
  SpendPointsScreen,
  PointsStatementScreen,
  ClubLevelsScreen,
  PartnerOffersScreen,
  RewardPointsScreen,
  DigitalCardScreen,
  DigitalCardQRCodeInfoScreen,
  VerifyEmailScreen,
  ResetPasswordScreen,
  DeleteAccountScreen,
  AccountDeletedScreen,
  AccountOptionsScreen,
  ChangeEmailScreen,
  PersonalInformationScreen,
  SecondContactScreen,
  SavedPassengersScreen,
  SavedCardsScreen,
  LeaveLoyaltyScreen,
  RegisterScreen,
  ForgottenPasswordScreen,
  VerifyPasswordResetScreen,
  YourDetailsScreen,
  YourAccountScreen,
  LocationSettingsScreen,
  ChangePasswordScreen,
  HelpAndFeedbackScreen,
  TermsAndConditionsScreen,
  LoginScreen,
  ViewSubscriptionsScreen,
  SubscriptionPassScreen,
  StopEarningRewardPointsScreen,
  LoginSplashScreen,
  PassengerInformationSelectScreen,
  AdvancePassengerInformationFormScreen,
  GDPRSplashScreen,
  WhatsNewScreen,
  AppSettingsScreen,
  PrivacyManagerScreen,
  RebrandScreen,
  NotificationSettingsScreen,
  EnableNotificationsScreen,
] as const;

export type ScreenName = (typeof REGISTERED_SCREENS)[number];

/**
 * They show a customer's own data, or change it, and close when that customer is no longer signed
 * in. The shop stays open, since somebody may be paying there.
 */
export const CUSTOMER_SCREENS: readonly ScreenName[] = [
  LoyaltyCardScreen,
  ShareYourPointsScreen,
  ClaimMissingPointsScreen,
  ClubCorvantaScreen,
  PointsStatementScreen,
  PartnerOffersScreen,
  RewardPointsScreen,
  DigitalCardScreen,
  DeleteAccountScreen,
  AccountOptionsScreen,
  ChangeEmailScreen,
  PersonalInformationScreen,
  SecondContactScreen,
  SavedPassengersScreen,
  SavedCardsScreen,
  LeaveLoyaltyScreen,
  YourDetailsScreen,
  YourAccountScreen,
  ChangePasswordScreen,
  ViewSubscriptionsScreen,
  SubscriptionPassScreen,
  StopEarningRewardPointsScreen,
];

/** Only somebody who isn't signed in needs them, so they close with the sign-in. */
export const GUEST_SCREENS: readonly ScreenName[] = [
  LoginScreen,
  RegisterScreen,
  VerifyEmailScreen,
  ForgottenPasswordScreen,
  VerifyPasswordResetScreen,
  ResetPasswordScreen,
  FindBookingScreen,
];

export const isScreenName = (name: string): name is ScreenName =>
  REGISTERED_SCREENS.some(registered => registered === name);
