import type { ScreenMakers } from '@/core/navigation/screenProps';

import { LoginSplashScreen } from './LoginSplashScreen';

export const accountScreens: ScreenMakers = {
  LoginSplashScreen: () => LoginSplashScreen,
};
