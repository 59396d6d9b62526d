import { deviceHeight, deviceWidth } from '@/components/shared/device';

/** Percent of the window's height, in points, as the window was when the app started. */
export const vh = (percent: number) => (deviceHeight * percent) / 100;

/** Percent of the window's width. */
export const vw = (percent: number) => (deviceWidth * percent) / 100;
