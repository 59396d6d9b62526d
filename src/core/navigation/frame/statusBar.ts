import { StatusBar } from 'react-native';

import { statusBar } from '@/platform/statusBar';

import type { OpenScreen } from '../openScreens';

let wished = '';

/** For the screen that comes into view, whatever another one made of the status bar meanwhile. */
export const showStatusBar = ({ options }: OpenScreen) => {
  const { style = 'light', visible = true } = options.statusBar ?? {};
  wished = JSON.stringify({ style, visible });
  statusBar.setStyle(style);
  StatusBar.setHidden(!visible);
};

/** For options that are merged while the screen shows. */
export const updateStatusBar = (screen: OpenScreen) => {
  const { style = 'light', visible = true } = screen.options.statusBar ?? {};
  if (wished !== JSON.stringify({ style, visible })) showStatusBar(screen);
};
