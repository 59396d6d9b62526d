import type { ScreenMakers } from '@/core/navigation/screenProps';

import { ResetPasswordScreen } from './components/ResetPasswordScreen';
import { ForgottenPasswordScreen } from './ForgottenPasswordScreen';
import { LoginScreen } from './LoginScreen';
import { LoginSplashScreen } from './LoginSplashScreen';
import { VerifyPasswordResetScreen } from './VerifyPasswordResetScreen';

export const accountScreens: ScreenMakers = {
  ForgottenPasswordScreen: () => ForgottenPasswordScreen,
  LoginScreen: () => LoginScreen,
  LoginSplashScreen: () => LoginSplashScreen,
  ResetPasswordScreen: () => ResetPasswordScreen,
  VerifyPasswordResetScreen: () => VerifyPasswordResetScreen,
};
