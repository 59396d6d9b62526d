import type { StatusBar } from './contract';

/** The recorder page draws the bar over the app's frame. */
export const statusBar: StatusBar = {
  setStyle: style => window.frameElement?.setAttribute('data-status-bar', style),
};
