/*
 * Maps the names of the settings screens to functions that return their components. A screen that
 * is missing here is not part of what this module offers for registration.
 */
import type { ScreenMakers } from '@/core/navigation/screenProps';

import { AppSettingsScreen } from './AppSettingsScreen';
import { EnableNotificationsScreen } from './EnableNotificationsScreen';
import { GDPRSplashScreen } from './GDPRSplashScreen';
import { LocationSettingsScreen } from './LocationSettingsScreen';
import { NotificationSettingsScreen } from './NotificationSettingsScreen';
import { PrivacyManagerScreen } from './PrivacyManagerScreen';
import { RebrandScreen } from './RebrandScreen';
import { WhatsNewScreen } from './WhatsNewScreen';

/**
 * `satisfies` checks the entries against `ScreenMakers` but keeps the exact keys in the type, so a
 * wrong name or component is caught while compiling.
 */
export const settingsScreens = {
  AppSettingsScreen: () => AppSettingsScreen,
  EnableNotificationsScreen: () => EnableNotificationsScreen,
  GDPRSplashScreen: () => GDPRSplashScreen,
  LocationSettingsScreen: () => LocationSettingsScreen,
  NotificationSettingsScreen: () => NotificationSettingsScreen,
  PrivacyManagerScreen: () => PrivacyManagerScreen,
  RebrandScreen: () => RebrandScreen,
  WhatsNewScreen: () => WhatsNewScreen,
} satisfies ScreenMakers;
