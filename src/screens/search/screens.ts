import type { ScreenMakers } from '@/core/navigation/screenProps';

export const searchScreens: ScreenMakers = {};
