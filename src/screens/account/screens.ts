/*
 * Collects the screens of the account area in one table, from signing in to leaving, so that
 * navigation can find each by its name. Every entry is a function that takes nothing and hands
 * back the component itself; it doesn't render it. The components are imported at the top, so
 * loading this table loads all their modules, and calling an entry later costs nothing more. A new
 * screen needs both an import and an entry here.
 */
import type { ScreenMakers } from '@/core/navigation/screenProps';

import { AccountOptionsScreen } from './AccountOptionsScreen';
import { ChangeEmailScreen } from './ChangeEmailScreen';
import { ChangePasswordScreen } from './ChangePasswordScreen';
import { ResetPasswordScreen } from './components/ResetPasswordScreen';
import { ForgottenPasswordScreen } from './ForgottenPasswordScreen';
import { HelpAndFeedbackScreen } from './help/HelpAndFeedbackScreen';
import { TermsAndConditionsScreen } from './help/TermsAndConditionsScreen';
import { AccountDeletedScreen } from './leaving/AccountDeletedScreen';
import { DeleteAccountScreen } from './leaving/DeleteAccountScreen';
import { LeaveLoyaltyScreen } from './leaving/LeaveLoyaltyScreen';
import { StopEarningRewardPointsScreen } from './leaving/StopEarningRewardPointsScreen';
import { LoginScreen } from './LoginScreen';
import { LoginSplashScreen } from './LoginSplashScreen';
import { PersonalInformationScreen } from './PersonalInformationScreen';
import { RegisterScreen } from './RegisterScreen';
import { SavedCardsScreen } from './SavedCardsScreen';
import { SavedPassengersScreen } from './SavedPassengersScreen';
import { SecondContactScreen } from './SecondContactScreen';
import { SubscriptionPassScreen } from './subscriptions/SubscriptionPassScreen';
import { ViewSubscriptionsScreen } from './subscriptions/ViewSubscriptionsScreen';
import { VerifyEmailScreen } from './VerifyEmailScreen';
import { VerifyPasswordResetScreen } from './VerifyPasswordResetScreen';
import { YourAccountScreen } from './YourAccountScreen';
import { YourDetailsScreen } from './YourDetailsScreen';

/**
 * The check against ScreenMakers at the end reports an entry of the wrong shape here, yet keeps
 * the exact keys and component types for whoever imports the table. An annotation on the constant
 * would widen them to ScreenMakers. The order of the entries has no meaning, but each key has to
 * stay in step with the component that it returns, since two components of the same type could be
 * swapped without an error.
 */
export const accountScreens = {
  AccountDeletedScreen: () => AccountDeletedScreen,
  AccountOptionsScreen: () => AccountOptionsScreen,
  ChangeEmailScreen: () => ChangeEmailScreen,
  ChangePasswordScreen: () => ChangePasswordScreen,
  DeleteAccountScreen: () => DeleteAccountScreen,
  ForgottenPasswordScreen: () => ForgottenPasswordScreen,
  LeaveLoyaltyScreen: () => LeaveLoyaltyScreen,
  HelpAndFeedbackScreen: () => HelpAndFeedbackScreen,
  LoginScreen: () => LoginScreen,
  LoginSplashScreen: () => LoginSplashScreen,
  PersonalInformationScreen: () => PersonalInformationScreen,
  RegisterScreen: () => RegisterScreen,
  ResetPasswordScreen: () => ResetPasswordScreen,
  SavedCardsScreen: () => SavedCardsScreen,
  SavedPassengersScreen: () => SavedPassengersScreen,
  SecondContactScreen: () => SecondContactScreen,
  StopEarningRewardPointsScreen: () => StopEarningRewardPointsScreen,
  SubscriptionPassScreen: () => SubscriptionPassScreen,
  TermsAndConditionsScreen: () => TermsAndConditionsScreen,
  VerifyEmailScreen: () => VerifyEmailScreen,
  VerifyPasswordResetScreen: () => VerifyPasswordResetScreen,
  ViewSubscriptionsScreen: () => ViewSubscriptionsScreen,
  YourAccountScreen: () => YourAccountScreen,
  YourDetailsScreen: () => YourDetailsScreen,
} satisfies ScreenMakers;
