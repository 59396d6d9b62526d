import type { ImageSourcePropType } from 'react-native';

import type { ScreenName } from './names';

/** A text in the frame; the font is a registered family name, the size is in points. */
export interface FrameText {
  text?: string;
  colour?: string;
  font?: string;
  size?: number;
}

export interface TopBarButton {
  /** Comes back with the press, see the event `navigationButtonPressed`. */
  id: string;
  /** Shown when there is no icon, and spoken in any case. */
  text?: string;
  icon?: ImageSourcePropType;
  colour?: string;
  testID?: string;
}

/** How a screen wants its surroundings. What it leaves open comes from the defaults. */
export interface ScreenOptions {
  topBar?: {
    visible?: boolean;
    /** The content begins at the top edge, under the bar. */
    drawBehind?: boolean;
    background?: string;
    noBorder?: boolean;
    title?: FrameText & {
      alignment?: 'left' | 'center';
      /** A registered component that stands in the place of the text. */
      component?: ScreenName;
    };
    subtitle?: FrameText;
    backButton?: {
      visible?: boolean;
      colour?: string;
      icon?: ImageSourcePropType;
      testID?: string;
    };
    /** They replace the back button. */
    leftButtons?: TopBarButton[];
    rightButtons?: TopBarButton[];
  };
  statusBar?: {
    visible?: boolean;
    drawBehind?: boolean;
    background?: string;
    /** The colour of the clock and the signs. */
    style?: 'light' | 'dark';
  };
  /** The entry in the tab bar; only the options of a tab's own stack count. */
  bottomTab?: FrameText & {
    selectedColour?: string;
    icon?: ImageSourcePropType;
    selectedIcon?: ImageSourcePropType;
  };
  bottomTabs?: {
    visible?: boolean;
    drawBehind?: boolean;
    /** Merging an index selects that tab. */
    currentTabIndex?: number;
    background?: string;
    borderColour?: string;
  };
  layout?: { background?: string; orientation?: 'portrait' | 'landscape' | 'all' };
  /** Whether the traveller can go back by a gesture. */
  popGesture?: boolean;
  /** Whether a modal goes when it is pulled down. */
  swipeToDismiss?: boolean;
  /** How a modal stands over the rest. */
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

/** Later layers win, value by value; lists are replaced whole and an undefined value says nothing. */
export const layerOptions = (...layers: (ScreenOptions | undefined)[]): ScreenOptions =>
  layers.reduce<ScreenOptions>((below, above) => mergeRecords({ ...below }, { ...above }), {});
