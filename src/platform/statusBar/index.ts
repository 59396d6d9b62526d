import { setStatusBarStyle } from 'expo-status-bar';

import type { StatusBar } from './contract';

export const statusBar: StatusBar = {
  setStyle: style => setStatusBarStyle(style),
};
