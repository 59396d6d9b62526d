import * as screens from './screenNames';

/** Screens open each other only by name. */
export * from './screenNames';

// Known names without a screen. Nothing opens them.
export const IndirectJourneyDetailsScreen = 'IndirectJourneyDetailsScreen';
export const YourBookings = 'YourBookings';
export const PromoDetailScreen = 'PromoDetailScreen';
export const PurchaseSubscriptionsScreen = 'PurchaseSubscriptionsScreen';
export const ChangePersonalDetailsScreen = 'ChangePersonalDetailsScreen';

export type ScreenName = keyof typeof screens;

/** The names that can be opened. */
export const REGISTERED_SCREENS = Object.values<ScreenName>(screens);

/**
 * They show a customer's own data, or change it, and close when that customer is no longer signed
 * in. The shop stays open, since somebody may be paying there.
 */
export const CUSTOMER_SCREENS: readonly ScreenName[] = [
  screens.LoyaltyCardScreen,
  screens.ShareYourPointsScreen,
  screens.ClaimMissingPointsScreen,
  screens.ClubCorvantaScreen,
  screens.PointsStatementScreen,
  screens.PartnerOffersScreen,
  screens.RewardPointsScreen,
  screens.DigitalCardScreen,
  screens.DeleteAccountScreen,
  screens.AccountOptionsScreen,
  screens.ChangeEmailScreen,
  screens.PersonalInformationScreen,
  screens.SecondContactScreen,
  screens.SavedPassengersScreen,
  screens.SavedCardsScreen,
  screens.LeaveLoyaltyScreen,
  screens.YourDetailsScreen,
  screens.YourAccountScreen,
  screens.ChangePasswordScreen,
  screens.ViewSubscriptionsScreen,
  screens.SubscriptionPassScreen,
  screens.StopEarningRewardPointsScreen,
];

/** Only somebody who isn't signed in needs them, so they close with the sign-in. */
export const GUEST_SCREENS: readonly ScreenName[] = [
  screens.LoginScreen,
  screens.RegisterScreen,
  screens.VerifyEmailScreen,
  screens.ForgottenPasswordScreen,
  screens.VerifyPasswordResetScreen,
  screens.ResetPasswordScreen,
  screens.FindBookingScreen,
];

export const isScreenName = (name: string): name is ScreenName =>
  REGISTERED_SCREENS.some(registered => registered === name);
