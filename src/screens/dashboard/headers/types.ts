import type { Animated } from 'react-native';

/** How a header wants the band behind the status bar. */
export type DashboardStatusBarState = {
  show: boolean;
  /** A colour of the palette, or "transparent". */
  colour: string;
  /** Applies while the band is visible. Otherwise the status bar has light text. */
  barStyle: 'light-content' | 'dark-content';
};

export type ScrollingHeaderProps = {
  setStatusBar: (state: DashboardStatusBarState) => void;
  /** The page's scroll offset. On phones it is updated natively, without running JavaScript. */
  scrollY: Animated.Value;
};
