import { Dimensions, StatusBar } from 'react-native';

import { isAndroid } from '@/config/device';

/** The window as the app found it: turning the phone doesn't change what is built on it. */
export const { width: deviceWidth, height: deviceHeight } = Dimensions.get('window');

export const smallDeviceHeight = 568;
export const mediumDeviceHeight = 667;
export const largeDeviceHeight = 736;

export const ANDROID_NAVBAR_HEIGHT = 56;
export const ANDROID_STATUS_BAR_HEIGHT = StatusBar.currentHeight ?? 0;

/** The distance that a scrolling form keeps between the focused field and the keyboard. */
export const KEYBOARD_AWARE_EXTRA_SCROLL = isAndroid ? 76 : 0;
