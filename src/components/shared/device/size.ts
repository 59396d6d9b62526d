import { isIOS, isIPad } from '@/config/device';

import { deviceHeight, deviceWidth, largeDeviceHeight, smallDeviceHeight } from './metrics';

const notchedSides = [812, 896];

export const isSmallDevice = () => deviceHeight <= smallDeviceHeight;

export const isLargeDevice = () => deviceHeight >= largeDeviceHeight;

/** An iPhone with a notch, known by the length of either side, so that landscape counts too. */
export const isIphoneXorAbove = () =>
  isIOS && !isIPad && [deviceHeight, deviceWidth].some(side => notchedSides.includes(side));

export const IOS_STATUS_BAR_HEIGHT = isIphoneXorAbove() ? 60 : 20;
