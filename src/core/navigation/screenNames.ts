/** The names of all screens, and nothing else, since whatever is exported here gets registered. */

// Application core
export const MarketSelectorScreen = 'MarketSelectorScreen';
/**
 * Registered without `WithScreenProviders`, so its component can't rely on the store, the Apollo
 * client or a toast from there.
 */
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
/**
 * First screen of the tab at position 2. The same string is that screen's id, so code that
 * addresses the tab depends on this value. When a customer signs out, the screens above it are
 * popped, except tickets.
 */
export const YourBookingsScreen = 'YourBookingsScreen';
export const FindBookingScreen = 'FindBookingScreen';
/**
 * Passed to `popToRoot` as the name to keep when a customer signs out. Views are recorded under
 * this string unless the screen was opened with a text `label`, so a new value would also change
 * what analytics receives.
 */
export const TicketsScreen = 'TicketsScreen';
/**
 * `titles` has an entry for it, so a placeholder made with this name shows a translated title
 * instead of the name.
 */
export const JourneyBreakdownScreen = 'JourneyBreakdownScreen';

// Journey search and web-view flows
export const DateSelectorScreen = 'DateSelectorScreen';
export const OnboardMenuScreen = 'OnboardMenuScreen';
/**
 * `titles` repeats this value as a literal key, so the two have to change together.
 */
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
/**
 * First screen of the tab at position 1, with its name as its id. It isn't in the list of tabs
 * that are popped to their first screen on sign-out, so what is open above it stays unless
 * `closeAll` closes it.
 */
export const BookingMagnetScreen = 'BookingMagnetScreen';
export const BookingConfirmationScreen = 'BookingConfirmationScreen';

// Dashboard
export const DashboardScreen = 'DashboardScreen';

// Loyalty club and More tab
export const LoyaltyCardScreen = 'LoyaltyCardScreen';
export const LoyaltyCardInfoScreen = 'LoyaltyCardInfoScreen';
/**
 * First screen of the last tab. `TAB_MORE` is 3 because this name comes fourth in `TAB_ROOTS`;
 * moving it there means changing the constant too.
 */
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
/**
 * A placeholder with this name takes its title from `moreHeaders.digitalCard`, looked up again
 * whenever its options are read.
 */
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
/**
 * Without its entry in `titles`, a placeholder would show the bare text `AppSettingsScreen` as its
 * heading and in the top bar.
 */
export const AppSettingsScreen = 'AppSettingsScreen';
export const PrivacyManagerScreen = 'PrivacyManagerScreen';
export const RebrandScreen = 'RebrandScreen';
export const NotificationSettingsScreen = 'NotificationSettingsScreen';
/**
 * As for every name that belongs to `ScreenName`, an area's list must supply a function that
 * returns its component: `AllScreenMakers` requires a key for each. The registry test also looks
 * up a component for each registered name.
 */
export const EnableNotificationsScreen = 'EnableNotificationsScreen';
