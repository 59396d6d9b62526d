import { initialWindowMetrics } from 'react-native-safe-area-context';

import { isIOS, isIPad } from '@/config/device';

import { deviceHeight, deviceWidth, largeDeviceHeight, smallDeviceHeight } from './metrics';

/** The height of the status bar on iPhones without a notch. */
const PLAIN_STATUS_BAR_HEIGHT = 20;

/** Browsers have no status bar, so there the window's size decides. */
const notchedSides = [812, 896];

const hasNotch = () =>
  initialWindowMetrics
    ? initialWindowMetrics.insets.top > PLAIN_STATUS_BAR_HEIGHT
    : [deviceHeight, deviceWidth].some(side => notchedSides.includes(side));

export const isSmallDevice = () => deviceHeight <= smallDeviceHeight;

export const isLargeDevice = () => deviceHeight >= largeDeviceHeight;

/** Whether the phone is an iPhone with a notch or island, and a home bar. */
export const isIphoneXorAbove = () => isIOS && !isIPad && hasNotch();

export const IOS_STATUS_BAR_HEIGHT = isIphoneXorAbove() ? 60 : PLAIN_STATUS_BAR_HEIGHT;
