/*
 * Shows scenes below a bar of tabs by means of react-native-tab-view. The selected index is kept
 * here: a change of tab is first reported to the caller and then stored, and the next drawing
 * passes it to the pager, the labels and the scenes. The initialIndex prop only starts that state,
 * so changing it later doesn't switch the tab.
 */
import { cloneElement, useState } from 'react';
import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { TabBar, TabBarIndicator, TabView as PagedView } from 'react-native-tab-view';

import { Colours } from '@/components/shared/tokens';
import { overNextPart } from '@/core/navigation/frame/barStyles';

import { looks } from './looks';
import type { TabViewVariant } from './looks';
import { Scene } from './Scene';
import { TabLabel } from './TabLabel';

/** Each scene gets an `activeTab` prop, which is true while its tab is selected. */
export type TabRoute = {
  /**
   * Must be unique among the routes, because the current label and scene are found by comparing
   * keys.
   */
  key: string;
  title: string;
  /**
   * An element rather than a component type. It is cloned with activeTab added, which replaces a
   * value that the element already has.
   */
  component: ReactElement<{ activeTab?: boolean }>;
};

export type TabViewProps = {
  routes: readonly TabRoute[];
  /** Called when the traveller changes the tab, before the scenes are updated. */
  onIndexChange?: (index: number) => void;
  swipeEnabled?: boolean;
  variant?: TabViewVariant;
  initialIndex: number;
  style?: StyleProp<ViewStyle>;
  tabBarStyle?: StyleProp<ViewStyle>;
  tabBarContainerStyle?: StyleProp<ViewStyle>;
};

export function TabView({
  routes,
  onIndexChange,
  swipeEnabled = false,
  variant = 'dark',
  initialIndex,
  style,
  tabBarStyle,
  tabBarContainerStyle,
}: TabViewProps) {
  // An index outside the routes gives no key in the comparisons below, so no label or scene counts
  // as current.
  const [index, setIndex] = useState(initialIndex);
  // The window's size stands in until the pager has measured its own, so that the first drawing
  // already has a width to lay out the scenes.
  const { width, height } = useWindowDimensions();
  const look = looks[variant];

  return (
    <PagedView
      navigationState={{ index, routes: [...routes] }}
      onIndexChange={next => {
        // If this callback throws, the index isn't stored.
        onIndexChange?.(next);
        setIndex(next);
      }}
      initialLayout={{ width, height }}
      swipeEnabled={swipeEnabled}
      // By default its first drawing closes the keyboard, also if somebody types on another screen.
      keyboardDismissMode="none"
      style={style}
      renderTabBar={bar => (
        <View style={[overNextPart, { backgroundColor: look.background }, tabBarContainerStyle]}>
          <TabBar
            {...bar}
            style={[styles.bar, tabBarStyle]}
            renderIndicator={indicator => (
              <TabBarIndicator {...indicator} style={[indicator.style, styles.indicator]} />
            )}
            renderTabBarItem={({ key, route, onPress, defaultTabWidth }) => (
              <TabLabel
                key={key}
                title={route.title}
                isCurrent={key === routes[index]?.key}
                look={look}
                width={defaultTabWidth}
                onPress={onPress}
              />
            )}
          />
        </View>
      )}
      renderScene={({ route }) => {
        // Recomputed for each scene when the index changes, so the scene that is left gets false
        // and the new one gets true.
        const activeTab = route.key === routes[index]?.key;
        return <Scene isActive={activeTab}>{cloneElement(route.component, { activeTab })}</Scene>;
      }}
    />
  );
}

/**
 * The bar is transparent and has no shadow, so the background of the view around it shows through,
 * also beside a bar with margins. The indicator's style comes after the library's and wins where
 * both set the same property.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: 'transparent', elevation: 0, boxShadow: 'none', shadowOpacity: 0 },
  indicator: {
    height: 6,
    backgroundColor: Colours.Core.CoreBlue,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
});
