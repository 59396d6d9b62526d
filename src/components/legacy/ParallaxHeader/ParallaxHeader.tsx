/*
 * Lays a picture over the top of a scrolling page and shrinks it as the content moves up, so that
 * the content appears to push it away. A scroll event takes two paths: `handleCloseBtn` picks the
 * cross that suits the ground beneath it, and `scrollY` receives the offset, from which the
 * picture's height and the opacity of what lies on it are interpolated. The scroll view, the
 * picture and the close button are siblings drawn in that order, so the button stays on top and
 * doesn't scroll. The picture's height also sets where the content begins, which keeps the two
 * edges together.
 */
import { Component, createRef } from 'react';
import type { ReactNode } from 'react';
import { Animated, Image, ScrollView, StyleSheet, View } from 'react-native';
import type {
  ImageSourcePropType,
  NativeScrollEvent,
  NativeSyntheticEvent,
  StyleProp,
  ViewStyle,
} from 'react-native';

import heroFade from '@/assets/heroFade.png';
import iconCrossDark from '@/assets/iconCross-dark.png';
import iconCross from '@/assets/iconCross.png';
import { ANDROID_STATUS_BAR_HEIGHT, IOS_STATUS_BAR_HEIGHT } from '@/components/shared/device';
import { Touchable } from '@/components/shared/Touchable';
import { isAndroid, isIOS } from '@/config/device';
import { dismissModal } from '@/core/navigation/navigator';
import { i18n } from '@/localisation';
import { spokenAs } from '@/platform/roles';

/**
 * Used for the position of the cross, the point at which it turns dark and, on iOS, the split of
 * the content's offset into padding and margin.
 */
const statusBarHeight = isIOS ? IOS_STATUS_BAR_HEIGHT : ANDROID_STATUS_BAR_HEIGHT;

type ParallaxHeaderProps = {
  /** The id of the modal that the close button dismisses. */
  currentScreenId: string;
  children: ReactNode;
  heroImage: ImageSourcePropType;
  /** Drawn over the bottom of the picture. `null` removes the fade as well. */
  heroChild?: ReactNode;
  heroImageHeight?: number;
  /**
   * Has an effect only while there is a `heroChild`, since the fade is drawn inside the same view.
   */
  withFade?: boolean;
  /**
   * Applied after the computed top margin. A `marginTop` or `margin` given here can change where
   * the content starts, so that it no longer meets the picture's lower edge.
   */
  textContainerStyle?: StyleProp<ViewStyle>;
  showCloseButton?: boolean;
};

/**
 * `closeBtnImg` also tells which ground the cross is on: render compares it with the dark image to
 * decide whether the white disc is drawn.
 */
type ParallaxHeaderState = { closeBtnImg: number; scrollY: Animated.Value };

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** A modal page with a picture at the top, which the content scrolls over. */
export class ParallaxHeader extends Component<ParallaxHeaderProps, ParallaxHeaderState> {
  override state: ParallaxHeaderState = {
    closeBtnImg: iconCross,
    scrollY: new Animated.Value(0),
  };

  private readonly page = createRef<ScrollView>();

  /**
   * For an owner that holds a ref to this component. It does nothing while the scroll view isn't
   * mounted.
   */
  scrollToEnd = () => this.page.current?.scrollToEnd();

  /**
   * Read afresh wherever it is needed, so a changed prop moves the picture, the content and the
   * switch of the cross together.
   */
  private get heroHeight() {
    return this.props.heroImageHeight ?? 264;
  }

  /** The close button is white on the picture and dark on the page. */
  handleCloseBtn = ({ nativeEvent }: ScrollEvent) => {
    // The content's top edge has reached the status bar, where the cross begins. With a picture of
    // 264 and a status bar of 20 the cross turns dark above 244, so at 245 but not at 244.
    const isHeroCovered = nativeEvent.contentOffset.y > this.heroHeight - statusBarHeight;
    this.setState({ closeBtnImg: isHeroCovered ? iconCrossDark : iconCross });
  };

  /**
   * The offset is set from JavaScript because the picture's height depends on it, and the native
   * driver can't animate a layout property such as height.
   */
  handleScroll = (event: ScrollEvent) => {
    this.handleCloseBtn(event);
    this.state.scrollY.setValue(event.nativeEvent.contentOffset.y);
  };

  /**
   * The inner call goes to the imported function, not to this field. As an arrow function it keeps
   * `this` when handed to the button.
   */
  dismissModal = () => void dismissModal(this.props.currentScreenId);

  /**
   * Height and offset add up to the picture's full height, so its lower edge follows the content
   * point for point: scrolled by 100, a picture of 264 is 164 high. Clamping keeps the height from
   * going below 0 further down.
   */
  getHeaderHeight = () =>
    this.state.scrollY.interpolate({
      inputRange: [0, this.heroHeight],
      outputRange: [this.heroHeight, 0],
      extrapolate: 'clamp',
    });

  /**
   * These offsets are fixed and don't scale with `heroImageHeight`. The child is fully visible up
   * to 80, half visible at 130 and gone from 180.
   */
  getChildOpacity = () =>
    this.state.scrollY.interpolate({
      inputRange: [80, 180],
      outputRange: [1, 0],
      extrapolate: 'clamp',
    });

  private renderHero() {
    // The default applies to `undefined` only. An empty view is enough to keep the fade, whereas
    // `null` passes through and drops the whole overlay.
    const { heroImage, heroChild = <View />, withFade = true } = this.props;
    return (
      // Lets touches through, so that the page can be scrolled from here too.
      <Animated.View
        testID="headerBackgroundImage"
        pointerEvents="box-none"
        style={[styles.hero, { height: this.getHeaderHeight() }]}
      >
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <Image
            source={heroImage}
            resizeMode="cover"
            resizeMethod={isAndroid ? 'resize' : undefined}
            style={styles.picture}
          />
        </View>
        {heroChild && (
          <Animated.View
            testID="heroChild"
            pointerEvents="box-none"
            style={{ height: this.heroHeight, opacity: this.getChildOpacity() }}
          >
            {withFade && <Image testID="heroFade" source={heroFade} style={styles.fade} />}
            {heroChild}
          </Animated.View>
        )}
      </Animated.View>
    );
  }

  /**
   * The content has to start below the picture although the picture is out of the flow, so its top
   * margin makes up for the height. On iOS the scroll view's top padding supplies part of that,
   * and the margin is reduced by the same amount.
   */
  override render() {
    const { children, textContainerStyle, showCloseButton = true } = this.props;
    return (
      <View style={styles.page}>
        <ScrollView
          ref={this.page}
          testID="screenBackground"
          tabIndex={0}
          bounces={false}
          scrollEventThrottle={16}
          onScroll={this.handleScroll}
          contentInsetAdjustmentBehavior="never"
          contentContainerStyle={styles.belowStatusBar}
        >
          <View
            style={[
              styles.content,
              { marginTop: this.heroHeight - (isIOS ? statusBarHeight : 0) },
              textContainerStyle,
            ]}
          >
            {children}
          </View>
        </ScrollView>
        {this.renderHero()}
        {showCloseButton && (
          <Touchable
            testID="crossButton"
            {...spokenAs.imageButton}
            aria-label={i18n.t('feedback.accessibilityLabel.close')}
            onPress={this.dismissModal}
            style={styles.cross}
          >
            <View style={[styles.disc, this.state.closeBtnImg === iconCrossDark && styles.onPage]}>
              <Image source={this.state.closeBtnImg} />
            </View>
          </Touchable>
        )}
      </View>
    );
  }
}

/**
 * The hero aligns its child to the end and hides what overflows. As the hero shrinks, the child,
 * which keeps the full height, is cut off at the top and moves up with the lower edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  /** Together with the content's margin this equals the picture's height. */
  belowStatusBar: { paddingTop: isIOS ? statusBarHeight : 0 },
  content: { paddingVertical: 32, paddingHorizontal: 16 },
  hero: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    justifyContent: 'flex-end',
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  fade: { position: 'absolute', bottom: 0, width: '100%' },
  cross: { position: 'absolute', top: statusBarHeight, right: 0, padding: 8 },
  disc: { padding: 8, borderRadius: 20 },
  /** Keeps the cross readable while texts pass under it. */
  onPage: { backgroundColor: '#FFFFFF', boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)' },
});
