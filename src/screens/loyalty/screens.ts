/*
 * Maps the name of each loyalty screen to a function that returns its component. The components
 * come in through ordinary imports, so loading this module loads the screen modules as well; what
 * the functions put off is reading the imported binding, which matters if a screen module imports
 * its way back here before it has finished loading. Nothing is rendered or registered in this
 * module.
 */
import type { ScreenMakers } from '@/core/navigation/screenProps';

import { ClaimMissingPointsScreen } from './ClaimMissingPointsScreen';
import { ClubCorvantaScreen } from './ClubCorvantaScreen';
import { ClubLevelsScreen } from './ClubLevelsScreen';
import { DigitalCardQRCodeInfoScreen } from './DigitalCardQRCodeInfoScreen';
import { DigitalCardScreen } from './DigitalCardScreen';
import { JoinClubCorvantaInfoScreen } from './JoinClubCorvantaInfoScreen';
import { LoyaltyCardInfoScreen } from './LoyaltyCardInfoScreen';
import { LoyaltyCardScreen } from './LoyaltyCardScreen';
import { MoreScreen } from './MoreScreen';
import { PartnerOffersScreen } from './PartnerOffersScreen';
import { PointsStatementScreen } from './PointsStatementScreen';
import { RewardPointsScreen } from './RewardPointsScreen';
import { ShareYourPointsScreen } from './ShareYourPointsScreen';
import { SpendPointsScreen } from './SpendPointsScreen';
import { SpendRewardPointsScreen } from './SpendRewardPointsScreen';

/**
 * The satisfies check compares the entries with ScreenMakers but keeps the object's own narrow
 * type, so code that uses it still sees exactly these keys.
 */
export const loyaltyScreens = {
  ClaimMissingPointsScreen: () => ClaimMissingPointsScreen,
  ClubCorvantaScreen: () => ClubCorvantaScreen,
  ClubLevelsScreen: () => ClubLevelsScreen,
  DigitalCardQRCodeInfoScreen: () => DigitalCardQRCodeInfoScreen,
  DigitalCardScreen: () => DigitalCardScreen,
  JoinClubCorvantaInfoScreen: () => JoinClubCorvantaInfoScreen,
  LoyaltyCardInfoScreen: () => LoyaltyCardInfoScreen,
  LoyaltyCardScreen: () => LoyaltyCardScreen,
  MoreScreen: () => MoreScreen,
  PartnerOffersScreen: () => PartnerOffersScreen,
  PointsStatementScreen: () => PointsStatementScreen,
  RewardPointsScreen: () => RewardPointsScreen,
  ShareYourPointsScreen: () => ShareYourPointsScreen,
  SpendPointsScreen: () => SpendPointsScreen,
  SpendRewardPointsScreen: () => SpendRewardPointsScreen,
} satisfies ScreenMakers;
