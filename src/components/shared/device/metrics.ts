import { Dimensions, StatusBar } from 'react-native';

import { isAndroid } from '@/config/device';

/** The window's size when the app started. It doesn't change when the phone is turned. */
export const { width: deviceWidth, height: deviceHeight } = Dimensions.get('window');

export const smallDeviceHeight = 568;
export const mediumDeviceHeight = 667;
export const largeDeviceHeight = 736;

export const ANDROID_NAVBAR_HEIGHT = 56;
export const ANDROID_STATUS_BAR_HEIGHT = StatusBar.currentHeight ?? 0;

/** The space between the focused field and the keyboard in scrolling forms. */
export const KEYBOARD_AWARE_EXTRA_SCROLL = isAndroid ? 76 : 0;
