import { StatusBar } from 'react-native';

import { statusBar } from '@/platform/statusBar';

import type { OpenScreen } from '../openScreens';

let wished = '';

/** Applied whenever a screen comes into view, since others may have changed the status bar. */
export const showStatusBar = ({ options }: OpenScreen) => {
  const { style = 'light', visible = true } = options.statusBar ?? {};
  wished = JSON.stringify({ style, visible });
  statusBar.setStyle(style);
  StatusBar.setHidden(!visible);
};

/** Applied when the options of the visible screen change. */
export const updateStatusBar = (screen: OpenScreen) => {
  const { style = 'light', visible = true } = screen.options.statusBar ?? {};
  if (wished !== JSON.stringify({ style, visible })) showStatusBar(screen);
};
