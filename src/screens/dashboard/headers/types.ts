import type { Animated } from 'react-native';

/** How a header wants the band behind the phone's status bar. */
export type DashboardStatusBarState = {
  show: boolean;
  /** A colour of the palette, or "transparent". */
  colour: string;
  /** Counts while the band shows; otherwise the phone's texts are light. */
  barStyle: 'light-content' | 'dark-content';
};

export type ScrollingHeaderProps = {
  setStatusBar: (state: DashboardStatusBarState) => void;
  /** The offset of the page; on phones it never passes through JavaScript. */
  scrollY: Animated.Value;
};
