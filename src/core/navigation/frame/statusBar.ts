import { isIOS } from '@/config/device';
import { statusBar } from '@/platform/statusBar';

import type { OpenScreen } from '../openScreens';
import type { ScreenOptions } from '../screenOptions';

const readWish = ({ statusBar: { style = 'light', visible = true } = {} }: ScreenOptions) => ({
  style,
  visible,
});

let wished = '';

/** Applied whenever a screen comes into view, since others may have changed the status bar. */
export const showStatusBar = ({ options }: OpenScreen) => {
  const wish = readWish(options);
  wished = JSON.stringify(wish);
  statusBar.setStyle(wish.style);
  statusBar.setHidden(!wish.visible);
};

/** Applied when the options of the visible screen change. */
export const updateStatusBar = (screen: OpenScreen) => {
  if (wished !== JSON.stringify(readWish(screen.options))) showStatusBar(screen);
};

/** An iPhone asks the open screen itself what its status bar looks like. */
export const getStatusBarOptions = (options: ScreenOptions = {}) => {
  const { style, visible } = readWish(options);
  return isIOS && { statusBarStyle: style, statusBarHidden: !visible };
};
