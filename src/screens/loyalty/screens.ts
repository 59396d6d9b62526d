import type { ScreenMakers } from '@/core/navigation/screenProps';

import { MoreScreen } from './MoreScreen';

export const loyaltyScreens: ScreenMakers = {
  MoreScreen: () => MoreScreen,
};
