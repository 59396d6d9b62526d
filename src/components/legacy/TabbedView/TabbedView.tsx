/*
 * Shows one of several pages under a row of tabs, or a loader until the caller sets a flag. The
 * index of the open tab lives in the component's state, which starts from a prop and is then set
 * by pressing a tab. `TabView` receives that index, draws the page through the scene map and calls
 * back for the tab bar with an animated position, from which the opacity of each tab's mark is
 * derived. A tab's place in `routes` is its index throughout, so the order of the routes matters.
 */
import { Component } from 'react';
import type { ComponentType } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { SceneMap, TabView } from 'react-native-tab-view';
import type { SceneRendererProps } from 'react-native-tab-view';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { Loader } from '@/components/legacy/Loader';
import { COLOUR_PRIMARY, COLOUR_PRIMARY_DARKER } from '@/components/legacy/theme';
import { deviceHeight, deviceWidth } from '@/components/shared/device';
import { Touchable } from '@/components/shared/Touchable';
import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';
import { pressBySpace } from '@/platform/pressBySpace';

/**
 * `key` finds the page in `scenes`. `title` is translated anew at each drawing of the bar, both
 * for the visible text and for the spoken label.
 */
type Tab = { key: string; title: TranslationKey; icon: ImageSourcePropType };

type TabbedViewProps = {
  /** The initial tab. After that only taps change it. */
  selectedIndex?: number;
  /** Shows a loader instead of the tabs. */
  pdfsDownloaded?: boolean;
  /** The pages by tab key. */
  scenes: Record<string, ComponentType>;
  styles?: { tabBar?: StyleProp<ViewStyle>; tabItemText?: StyleProp<TextStyle> };
  routes?: readonly Tab[];
};

export class TabbedView extends Component<TabbedViewProps, { index: number }> {
  /**
   * Field initialisers run after the base constructor has set `props`, so this line and the scene
   * map below can read them.
   */
  override state = { index: this.props.selectedIndex ?? 0 };

  /**
   * Built once from the first `scenes`, so `TabView` gets the same function at each drawing. A
   * later change of that prop is not picked up.
   */
  private readonly renderScene = SceneMap(this.props.scenes);

  setIndexState = (index: number) => this.setState({ index });

  /** 1 for the page of the active tab, 0 for all others. */
  private getMarkOpacity(position: SceneRendererProps['position'], place: number) {
    const { routes = [] } = this.props;
    // An interpolation needs at least two points in its input range, so a lone tab gets a constant
    // opacity.
    if (routes.length < 2) return 1;
    // With three tabs and place 1 the ranges are [0, 1, 2] and [0, 1, 0]: the mark is opaque at
    // position 1 and transparent at 0 and 2.
    return position.interpolate({
      inputRange: routes.map((_, index) => index),
      outputRange: routes.map((_, index) => (index === place ? 1 : 0)),
    });
  }

  renderTabBar = ({ position }: SceneRendererProps) => {
    const { routes = [], styles = {} } = this.props;
    return (
      <View role="tablist" style={[own.bar, styles.tabBar]}>
        {routes.map(({ title, icon }, place) => {
          // Comes from the state and not from the animated position, so the font and the selected
          // state follow the index directly.
          const isCurrent = place === this.state.index;
          // Shared by the press and by the handlers from `pressBySpace`, so both open the same
          // tab.
          const open = () => this.setIndexState(place);
          return (
            <Touchable
              key={`tabbarItem-${place}`}
              role="tab"
              aria-label={i18n.t(title)}
              aria-selected={isCurrent}
              {...pressBySpace(open)}
              onPress={open}
              style={own.item}
            >
              <Image source={icon} />
              <LegacyCorvantaText
                fontType={isCurrent ? 'medium' : 'regular'}
                style={[own.itemText, styles.tabItemText]}
              >
                {i18n.t(title)}
              </LegacyCorvantaText>
              <Animated.View
                testID={`tabMark-${place}`}
                style={[own.mark, { opacity: this.getMarkOpacity(position, place) }]}
              />
            </Touchable>
          );
        })}
      </View>
    );
  };

  override render() {
    const { pdfsDownloaded = false, routes = [] } = this.props;
    // The index is held here and not in `TabView`, so it is kept while the loader is shown.
    if (!pdfsDownloaded) return <Loader />;
    // The routes are copied because the prop is read-only, while the navigation state is typed
    // with a mutable array.
    return (
      <View style={own.container}>
        <TabView
          navigationState={{ index: this.state.index, routes: [...routes] }}
          renderScene={this.renderScene}
          renderTabBar={this.renderTabBar}
          onIndexChange={this.setIndexState}
          initialLayout={{ width: deviceWidth, height: deviceHeight }}
          animationEnabled={false}
          swipeEnabled={false}
          // Its first drawing would close the keyboard of another screen.
          keyboardDismissMode="none"
        />
      </View>
    );
  }
}

/**
 * The mark is a triangle made of borders: without width or height, the transparent sides of 7 cut
 * the 8 high top border into a point facing down. Its total width is 14, so `left: '50%'` with a
 * margin of -7 centres it. It hangs below the tab by `top: '100%'`, and the bar's `zIndex` keeps
 * it above the page.
 */
const own = StyleSheet.create({
  container: { flex: 1, backgroundColor: COLOUR_PRIMARY },
  bar: { height: 44, flexDirection: 'row', zIndex: 1 },
  item: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 12,
  },
  itemText: { fontSize: 16, color: '#FFFFFF' },
  mark: {
    position: 'absolute',
    top: '100%',
    left: '50%',
    marginLeft: -7,
    width: 0,
    height: 0,
    borderLeftWidth: 7,
    borderRightWidth: 7,
    borderTopWidth: 8,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: COLOUR_PRIMARY_DARKER,
  },
});
