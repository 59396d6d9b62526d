import type { ScreenMakers } from '@/core/navigation/screenProps';

import { GDPRSplashScreen } from './GDPRSplashScreen';

export const settingsScreens: ScreenMakers = {
  GDPRSplashScreen: () => GDPRSplashScreen,
};
