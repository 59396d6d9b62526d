import type { ScreenMakers } from '@/core/navigation/screenProps';

import { ChangePasswordScreen } from './ChangePasswordScreen';
import { ResetPasswordScreen } from './components/ResetPasswordScreen';
import { ForgottenPasswordScreen } from './ForgottenPasswordScreen';
import { LoginScreen } from './LoginScreen';
import { LoginSplashScreen } from './LoginSplashScreen';
import { PersonalInformationScreen } from './PersonalInformationScreen';
import { RegisterScreen } from './RegisterScreen';
import { SecondContactScreen } from './SecondContactScreen';
import { VerifyEmailScreen } from './VerifyEmailScreen';
import { VerifyPasswordResetScreen } from './VerifyPasswordResetScreen';
import { YourAccountScreen } from './YourAccountScreen';
import { YourDetailsScreen } from './YourDetailsScreen';

export const accountScreens: ScreenMakers = {
  ChangePasswordScreen: () => ChangePasswordScreen,
  ForgottenPasswordScreen: () => ForgottenPasswordScreen,
  LoginScreen: () => LoginScreen,
  LoginSplashScreen: () => LoginSplashScreen,
  PersonalInformationScreen: () => PersonalInformationScreen,
  RegisterScreen: () => RegisterScreen,
  ResetPasswordScreen: () => ResetPasswordScreen,
  SecondContactScreen: () => SecondContactScreen,
  VerifyEmailScreen: () => VerifyEmailScreen,
  VerifyPasswordResetScreen: () => VerifyPasswordResetScreen,
  YourAccountScreen: () => YourAccountScreen,
  YourDetailsScreen: () => YourDetailsScreen,
};
