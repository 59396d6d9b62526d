/*
 * Maps each core screen's name to a function that returns its component, checked against
 * ScreenMakers while the exact keys stay known to the compiler.
 */
import type { ScreenMakers } from '@/core/navigation/screenProps';

import { DevMenuScreen } from './DevMenuScreen';
import { ForceUpgradeScreen } from './ForceUpgradeScreen';
import { MarketSelectorScreen } from './MarketSelectorScreen';
import { NavBar } from './NavBar';

export const coreScreens = {
  DevMenuScreen: () => DevMenuScreen,
  ForceUpgradeScreen: () => ForceUpgradeScreen,
  MarketSelectorScreen: () => MarketSelectorScreen,
  NavBar: () => NavBar,
} satisfies ScreenMakers;
