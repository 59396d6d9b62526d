/*
 * Gives the navigation the dashboard's screen through a function.
 */
import type { ScreenMakers } from '@/core/navigation/screenProps';

import { DashboardScreen } from './DashboardScreen';

export const dashboardScreens = {
  DashboardScreen: () => DashboardScreen,
} satisfies ScreenMakers;
