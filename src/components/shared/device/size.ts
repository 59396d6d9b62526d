import { isIOS, isIPad } from '@/config/device';
import { getStatusBarHeight } from '@/platform/safeArea';

import { deviceHeight, deviceWidth, largeDeviceHeight, smallDeviceHeight } from './metrics';

/** The height of the status bar on iPhones without a notch. */
const PLAIN_STATUS_BAR_HEIGHT = 20;

/** Most browsers have no status bar, so there the window's size decides. */
const notchedSides = [812, 896];

const statusBarHeight = getStatusBarHeight();

const hasNotch = () =>
  statusBarHeight === undefined
    ? [deviceHeight, deviceWidth].some(side => notchedSides.includes(side))
    : statusBarHeight > PLAIN_STATUS_BAR_HEIGHT;

export const isSmallDevice = () => deviceHeight <= smallDeviceHeight;

export const isLargeDevice = () => deviceHeight >= largeDeviceHeight;

/** Whether the phone is an iPhone with a notch or island, and a home bar. */
export const isIphoneXorAbove = () => isIOS && !isIPad && hasNotch();

export const IOS_STATUS_BAR_HEIGHT = isIphoneXorAbove() ? 60 : PLAIN_STATUS_BAR_HEIGHT;
