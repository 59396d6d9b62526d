import type { ScreenMakers } from '@/core/navigation/screenProps';

export const bookingsScreens: ScreenMakers = {};
