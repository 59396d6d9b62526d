/*
 * Draws a header and a scroll view that share one animated offset. Each scroll event is converted
 * and written to that value, and the header follows it through a sum derived from it. A listener,
 * attached while the page is mounted, also passes the number to component state and to the caller.
 * Android gets a refresh control, while an iPhone gets a top inset that holds the space for the
 * header.
 */
import { Component } from 'react';
import type { ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { isAndroid, isIOS } from '@/config/device';
import { i18n } from '@/localisation';
import { RefreshControl } from '@/platform/pullToRefresh';

import { geometry } from './geometry';
import type { HeaderConfig } from './geometry';
import { ParallaxScrollHeader } from './ParallaxScrollHeader';
import { getInsetOffset, getInsetProps } from './topInset';

type ParallaxScrollWithNavBarProps = {
  children: ReactNode;
  destination: string;
  pnr: string;
  navBarLabel: string;
  heroImage: ImageSourcePropType;
  /** Called by the back button. */
  onPress: () => void;
  /** Called with every scroll offset. iPhones show the pull indicator only if it is set. */
  scrollValue?: (offset: number) => void;
  lastUpdatedTime?: string;
  isPastBooking?: boolean;
  isRefreshing?: boolean;
  onRefreshAndroid?: () => void;
  testId: string;
  headerConfig: HeaderConfig;
};

type ParallaxScrollWithNavBarState = { scrollY: Animated.Value; scrollYValue: number };

/** A booking's page. As it scrolls, a bar replaces the picture and title. */
export class ParallaxScrollWithNavBar extends Component<
  ParallaxScrollWithNavBarProps,
  ParallaxScrollWithNavBarState
> {
  static navigatorStyle = { navBarHidden: true };

  /**
   * Starts at the offset where the page rests, before any scroll event has arrived: -280 with an
   * inset of 280, which gives a position of 0. This field must stay above `position`, because
   * class fields are set in order and `position` reads the state.
   */
  override state: ParallaxScrollWithNavBarState = {
    scrollY: new Animated.Value(-geometry.topInset),
    scrollYValue: 0,
  };

  /** 0 when the page isn't scrolled, on every phone. */
  private readonly position = Animated.add(this.state.scrollY, geometry.topInset);

  override componentDidMount() {
    this.state.scrollY.addListener(this.getScrollValue);
  }

  override componentWillUnmount() {
    this.state.scrollY.removeAllListeners();
  }

  /**
   * Without a `scrollValue` prop this returns before `setState`, so scrolling doesn't render the
   * page again and `scrollYValue` stays 0. The caller gets the offset without the inset added, so
   * -280 and not 0 for a resting iPhone.
   */
  getScrollValue = ({ value }: { value: number }) => {
    const { scrollValue } = this.props;
    if (!scrollValue) return;
    this.setState({ scrollYValue: value });
    scrollValue(value);
  };

  /**
   * In browsers `getInsetOffset` subtracts the inset, so with an inset of 280 an offset of 0 is
   * stored as -280, the same as on an iPhone. Setting the value also calls the listener.
   */
  private readonly followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    this.state.scrollY.setValue(getInsetOffset(nativeEvent.contentOffset.y, geometry.topInset));

  private renderRefreshControl() {
    const { isRefreshing = false, onRefreshAndroid } = this.props;
    return (
      <RefreshControl
        title={i18n.t('common.refreshing')}
        titleColor="#FFFFFF"
        tintColor="#FFFFFF"
        refreshing={isRefreshing}
        onRefresh={onRefreshAndroid}
      />
    );
  }

  /**
   * The header gets all props but `children` and `testId`, so a new prop of the page reaches it
   * too.
   */
  override render() {
    const { children, testId, ...header } = this.props;
    return (
      <View style={styles.page}>
        <ParallaxScrollHeader
          {...header}
          scrollYPosition={this.position}
          scrollYValue={this.state.scrollYValue}
        />
        <ScrollView
          testID={testId}
          tabIndex={0}
          scrollEventThrottle={16}
          onScroll={this.followScroll}
          refreshControl={isAndroid ? this.renderRefreshControl() : undefined}
          style={styles.scroll}
          {...(isIOS && getInsetProps(geometry.topInset))}
        >
          <View style={styles.content}>{children}</View>
        </ScrollView>
      </View>
    );
  }
}

/**
 * Android has no inset, so a margin of 250 leaves room for the header. An iPhone without a notch
 * has an inset of 280 and a margin of -40, so its content starts 240 below the top.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  scroll: { flex: 1, zIndex: 1 },
  content: {
    marginTop: geometry.contentTop,
    backgroundColor: 'transparent',
  },
});
