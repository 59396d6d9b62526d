/*
 * Passes changes of the status bar on to Expo on Android, and does nothing elsewhere.
 */
import { StatusBar as PhoneStatusBar } from 'expo-status-bar';

import { isAndroid } from '@/config/device';

import type { StatusBar } from './contract';

export const statusBar: StatusBar = {
  setStyle: style => isAndroid && PhoneStatusBar.setStyle(style),
  setHidden: isHidden => isAndroid && PhoneStatusBar.setHidden(isHidden),
};
