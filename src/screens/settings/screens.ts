import type { ScreenMakers } from '@/core/navigation/screenProps';

import { EnableNotificationsScreen } from './EnableNotificationsScreen';
import { GDPRSplashScreen } from './GDPRSplashScreen';
import { RebrandScreen } from './RebrandScreen';
import { WhatsNewScreen } from './WhatsNewScreen';

export const settingsScreens: ScreenMakers = {
  EnableNotificationsScreen: () => EnableNotificationsScreen,
  GDPRSplashScreen: () => GDPRSplashScreen,
  RebrandScreen: () => RebrandScreen,
  WhatsNewScreen: () => WhatsNewScreen,
};
