import type { ScreenMakers } from '@/core/navigation/screenProps';

import { ResetPasswordScreen } from './components/ResetPasswordScreen';
import { ForgottenPasswordScreen } from './ForgottenPasswordScreen';
import { LoginScreen } from './LoginScreen';
import { LoginSplashScreen } from './LoginSplashScreen';
import { PersonalInformationScreen } from './PersonalInformationScreen';
import { SecondContactScreen } from './SecondContactScreen';
import { VerifyPasswordResetScreen } from './VerifyPasswordResetScreen';
import { YourAccountScreen } from './YourAccountScreen';
import { YourDetailsScreen } from './YourDetailsScreen';

export const accountScreens: ScreenMakers = {
  ForgottenPasswordScreen: () => ForgottenPasswordScreen,
  LoginScreen: () => LoginScreen,
  LoginSplashScreen: () => LoginSplashScreen,
  PersonalInformationScreen: () => PersonalInformationScreen,
  ResetPasswordScreen: () => ResetPasswordScreen,
  SecondContactScreen: () => SecondContactScreen,
  VerifyPasswordResetScreen: () => VerifyPasswordResetScreen,
  YourAccountScreen: () => YourAccountScreen,
  YourDetailsScreen: () => YourDetailsScreen,
};
