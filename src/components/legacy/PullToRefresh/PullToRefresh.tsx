/*
 * Wraps content in a scroll view that can be pulled to refresh. The caller owns the `refreshing`
 * flag, and the component only reacts to it: it jumps to the top when a refresh starts, if asked
 * to, and on Android hides the title's words meanwhile. Its own state is just the title's opacity,
 * which is worked out from each scroll event.
 */
import { Component, createRef } from 'react';
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import type {
  NativeScrollEvent,
  NativeSyntheticEvent,
  RefreshControlProps,
  StyleProp,
  ViewStyle,
} from 'react-native';

import pullRefreshArrow from '@/assets/pullRefreshArrow.png';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { isAndroid } from '@/config/device';
import { RefreshControl } from '@/platform/pullToRefresh';

/** All other props are passed to the refresh control. */
type PullToRefreshProps = Omit<RefreshControlProps, 'children' | 'style'> & {
  onRefresh: () => void;
  /**
   * Gets the native event itself, without the React wrapper, before the title's opacity is
   * updated.
   */
  handleScroll?: (event: NativeScrollEvent) => void;
  pullToRefreshContainerStyle?: StyleProp<ViewStyle>;
  contentContainerStyles?: StyleProp<ViewStyle>;
  children: ReactNode;
  /** Shown above the content. Fades as the content is pulled down. */
  viewTitle?: string;
  /** The title counts as the first child. */
  stickyHeaderIndices?: number[];
  /**
   * The jump isn't animated, and happens only when `refreshing` changes to true.
   */
  enableScrollToTopOnRefresh?: boolean;
  alwaysBounceVertical?: boolean;
  styles?: StyleProp<ViewStyle>;
};

export class PullToRefresh extends Component<PullToRefreshProps, { textOpacity: number }> {
  /**
   * The same value that `handleScroll` gives for an offset of 0, so the title doesn't flicker at
   * the first scroll event.
   */
  override state = { textOpacity: 0.8 };

  private readonly scrollView = createRef<ScrollView>();

  /**
   * Comparing with the previous props limits the jump to the start of a refresh. Otherwise each
   * render during a refresh would pull the reader back to the top. A list that is mounted while
   * already refreshing doesn't jump, since React doesn't call this for the first render.
   */
  override componentDidUpdate(previous: PullToRefreshProps) {
    const { enableScrollToTopOnRefresh, refreshing } = this.props;
    if (enableScrollToTopOnRefresh && refreshing && !previous.refreshing)
      this.scrollView.current?.scrollTo({ x: 0, y: 0, animated: false });
  }

  /**
   * Pulling down makes the offset negative, which lowers the opacity: at -10 it is 0.8 - 0.2 =
   * 0.6, and at -40 the title is gone.
   */
  handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    this.props.handleScroll?.(nativeEvent);
    this.setState({ textOpacity: 0.8 + nativeEvent.contentOffset.y / 50 });
  };

  /**
   * While Android refreshes, the words and arrow are left out but the row stays. Its fixed height
   * keeps the content below from moving.
   */
  private renderTitle() {
    const { viewTitle, refreshing } = this.props;
    return (
      <View testID="pullTitle" style={[own.titleRow, { opacity: this.state.textOpacity }]}>
        <View style={own.title}>
          {!(isAndroid && refreshing) && (
            <>
              <LegacyCorvantaText fontType="medium" style={own.titleText}>
                {viewTitle}
              </LegacyCorvantaText>
              <Image source={pullRefreshArrow} style={own.arrow} />
            </>
          )}
        </View>
      </View>
    );
  }

  /**
   * Takes out everything that is meant for the views, so that the rest can go to the refresh
   * control. The two props with an underscore are unused here and are named only to keep them out
   * of that rest. A new prop of this component must be added here too, or it ends up on the
   * control.
   */
  override render() {
    const {
      enabled = false,
      handleScroll: _handleScroll,
      pullToRefreshContainerStyle,
      contentContainerStyles,
      children,
      viewTitle,
      stickyHeaderIndices,
      enableScrollToTopOnRefresh: _enableScrollToTopOnRefresh,
      alwaysBounceVertical = true,
      styles,
      ...refreshControl
    } = this.props;

    return (
      <View style={[own.container, pullToRefreshContainerStyle]}>
        <ScrollView
          ref={this.scrollView}
          testID="pullToRefresh"
          style={[own.container, styles]}
          contentContainerStyle={contentContainerStyles}
          stickyHeaderIndices={stickyHeaderIndices}
          alwaysBounceVertical={alwaysBounceVertical}
          scrollEventThrottle={16}
          onScroll={this.handleScroll}
          refreshControl={enabled ? <RefreshControl {...refreshControl} enabled /> : undefined}
        >
          {enabled && Boolean(viewTitle) && this.renderTitle()}
          {children}
        </ScrollView>
      </View>
    );
  }
}

/**
 * The title row is 43 high in all: 15 for the words and 14 of padding on both sides.
 */
const own = StyleSheet.create({
  container: { flex: 1 },
  titleRow: { alignItems: 'center', justifyContent: 'center', paddingVertical: 14 },
  title: { height: 15, flexDirection: 'row', justifyContent: 'center' },
  titleText: { fontSize: 12, color: '#FFFFFF', textAlign: 'center', marginRight: 5 },
  arrow: { width: 10, height: 10, marginTop: 3 },
});
