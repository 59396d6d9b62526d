import type { StatusBar } from './contract';

/** The recorder page draws the status bar above the app. */
export const statusBar: StatusBar = {
  setStyle: style => window.frameElement?.setAttribute('data-status-bar', style),
  setHidden: () => {},
};
