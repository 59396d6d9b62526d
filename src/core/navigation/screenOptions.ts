import type { ImageSourcePropType } from 'react-native';

import type { ScreenName } from './names';

/** Text in the top bar or tab bar. `font` is a registered font family, `size` is in points. */
export interface FrameText {
  text?: string;
  colour?: string;
  font?: string;
  size?: number;
}

export interface TopBarButton {
  /** Passed to listeners of `navigationButtonPressed`. */
  id: string;
  /** Shown if there is no icon, and always read out by screen readers. */
  text?: string;
  icon?: ImageSourcePropType;
  colour?: string;
  testID?: string;
}

/** How a screen wants its bars and surroundings. Missing values come from the defaults. */
export interface ScreenOptions {
  topBar?: {
    visible?: boolean;
    /** The content starts at the top edge, behind the bar. */
    drawBehind?: boolean;
    background?: string;
    title?: FrameText & {
      /** A registered component that replaces the text. */
      component?: ScreenName;
    };
    subtitle?: FrameText;
    backButton?: {
      visible?: boolean;
      colour?: string;
      icon?: ImageSourcePropType;
    };
    /** Replace the back button. */
    leftButtons?: TopBarButton[];
    rightButtons?: TopBarButton[];
  };
  statusBar?: {
    visible?: boolean;
    drawBehind?: boolean;
    background?: string;
    /** The colour of the clock and the icons. */
    style?: 'light' | 'dark';
  };
  /** The screen's tab. Only the first screen of a tab's stack needs it. */
  bottomTab?: FrameText & {
    selectedColour?: string;
    icon?: ImageSourcePropType;
    selectedIcon?: ImageSourcePropType;
  };
  bottomTabs?: {
    visible?: boolean;
    drawBehind?: boolean;
    /** Merging an index switches to that tab. */
    currentTabIndex?: number;
    background?: string;
    borderColour?: string;
  };
  layout?: { background?: string; orientation?: 'portrait' | 'landscape' | 'all' };
  /** Whether the traveller can go back with a gesture, or with the browser's back button. */
  popGesture?: boolean;
  /** Whether a modal can be closed by pulling it down. */
  swipeToDismiss?: boolean;
  /** How a modal is presented. */
  presentation?: 'pageSheet' | 'fullScreen';
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const mergeRecords = (
  below: Record<string, unknown>,
  above: Record<string, unknown>,
): Record<string, unknown> => {
  const merged = { ...below };
  for (const [key, value] of Object.entries(above)) {
    const present = merged[key];
    if (value === undefined) continue;
    merged[key] = isRecord(present) && isRecord(value) ? mergeRecords(present, value) : value;
  }
  return merged;
};

/**
 * Later layers override earlier ones, value by value. Arrays are replaced as a whole, `undefined`
 * is ignored.
 */
export const layerOptions = (...layers: (ScreenOptions | undefined)[]): ScreenOptions =>
  layers.reduce<ScreenOptions>((below, above) => mergeRecords({ ...below }, { ...above }), {});
