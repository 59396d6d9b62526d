import { deviceHeight, deviceWidth } from '@/components/shared/device';

/** A percentage of the window's height, in points. The window's size is read once, at start. */
export const vh = (percent: number) => (deviceHeight * percent) / 100;

/** A percentage of the window's width. */
export const vw = (percent: number) => (deviceWidth * percent) / 100;
