import type { ScreenMakers } from '@/core/navigation/screenProps';

import { EnableNotificationsScreen } from './EnableNotificationsScreen';
import { GDPRSplashScreen } from './GDPRSplashScreen';
import { WhatsNewScreen } from './WhatsNewScreen';

export const settingsScreens: ScreenMakers = {
  EnableNotificationsScreen: () => EnableNotificationsScreen,
  GDPRSplashScreen: () => GDPRSplashScreen,
  WhatsNewScreen: () => WhatsNewScreen,
};
