import { initialWindowMetrics } from 'react-native-safe-area-context';

import { isIOS, isIPad } from '@/config/device';

import { deviceHeight, deviceWidth, largeDeviceHeight, smallDeviceHeight } from './metrics';

/** The status bar of an iPhone without a notch. */
const PLAIN_STATUS_BAR_HEIGHT = 20;

/** The windows that count as notched in a browser, which knows no status bar. */
const notchedSides = [812, 896];

const hasNotch = () =>
  initialWindowMetrics
    ? initialWindowMetrics.insets.top > PLAIN_STATUS_BAR_HEIGHT
    : [deviceHeight, deviceWidth].some(side => notchedSides.includes(side));

export const isSmallDevice = () => deviceHeight <= smallDeviceHeight;

export const isLargeDevice = () => deviceHeight >= largeDeviceHeight;

/** An iPhone whose screen ends in a notch or an island above and a home bar below. */
export const isIphoneXorAbove = () => isIOS && !isIPad && hasNotch();

export const IOS_STATUS_BAR_HEIGHT = isIphoneXorAbove() ? 60 : PLAIN_STATUS_BAR_HEIGHT;
