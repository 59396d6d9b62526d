import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Every scene is handed `activeTab`, true while its tab is the current one. */
export type TabRoute = {
  key: string;
  title: string;
  component: ReactElement<{ activeTab?: boolean }>;
};

export type TabViewProps = {
  routes: readonly TabRoute[];
  onIndexChange?: (index: number) => void;
  swipeEnabled?: boolean;
  variant?: 'dark' | 'light';
  initialIndex: number;
  style?: StyleProp<ViewStyle>;
  tabBarStyle?: StyleProp<ViewStyle>;
  tabBarContainerStyle?: StyleProp<ViewStyle>;
};

export function TabView(_props: TabViewProps) {
  return null;
}
