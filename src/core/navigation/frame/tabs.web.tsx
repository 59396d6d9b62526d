import type {
  BottomTabNavigationEventMap,
  BottomTabNavigationOptions,
  BottomTabNavigatorProps,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import type {
  ParamListBase,
  TabActionHelpers,
  TabNavigationState,
  TabRouterOptions,
} from '@react-navigation/native';
import { createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import type { CSSProperties } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * The browser's version of the tabs. The library's own draws much that is never seen here: a header
 * for each tab, animations and its own tab bar. An inactive tab is hidden from the keyboard, from
 * screen readers and from the browser's search too.
 */
const TabNavigator = ({ tabBar, ...props }: BottomTabNavigatorProps) => {
  const insets = useSafeAreaInsets();
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    BottomTabNavigationOptions,
    BottomTabNavigationEventMap
  >(TabRouter, props);

  return render(
    <>
      {state.routes.map(({ key }, index) => (
        <div
          key={key}
          style={{ ...fill, visibility: index === state.index ? undefined : 'hidden' }}
        >
          {descriptors[key]?.render()}
        </div>
      ))}
      {tabBar?.({ state, descriptors, navigation, insets })}
    </>,
  );
};

export const createTabNavigator = createNavigatorFactory(
  TabNavigator,
) as typeof createBottomTabNavigator;

const fill: CSSProperties = { position: 'absolute', inset: 0 };
