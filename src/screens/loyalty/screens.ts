import type { ScreenMakers } from '@/core/navigation/screenProps';

import { ClubCorvantaScreen } from './ClubCorvantaScreen';
import { ClubLevelsScreen } from './ClubLevelsScreen';
import { DigitalCardQRCodeInfoScreen } from './DigitalCardQRCodeInfoScreen';
import { DigitalCardScreen } from './DigitalCardScreen';
import { JoinClubCorvantaInfoScreen } from './JoinClubCorvantaInfoScreen';
import { MoreScreen } from './MoreScreen';
import { RewardPointsScreen } from './RewardPointsScreen';
import { SpendPointsScreen } from './SpendPointsScreen';

export const loyaltyScreens: ScreenMakers = {
  ClubCorvantaScreen: () => ClubCorvantaScreen,
  ClubLevelsScreen: () => ClubLevelsScreen,
  DigitalCardQRCodeInfoScreen: () => DigitalCardQRCodeInfoScreen,
  DigitalCardScreen: () => DigitalCardScreen,
  JoinClubCorvantaInfoScreen: () => JoinClubCorvantaInfoScreen,
  MoreScreen: () => MoreScreen,
  RewardPointsScreen: () => RewardPointsScreen,
  SpendPointsScreen: () => SpendPointsScreen,
};
