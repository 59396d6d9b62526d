import type { ScreenMakers } from '@/core/navigation/screenProps';

import { JoinClubCorvantaInfoScreen } from './JoinClubCorvantaInfoScreen';
import { MoreScreen } from './MoreScreen';

export const loyaltyScreens: ScreenMakers = {
  JoinClubCorvantaInfoScreen: () => JoinClubCorvantaInfoScreen,
  MoreScreen: () => MoreScreen,
};
