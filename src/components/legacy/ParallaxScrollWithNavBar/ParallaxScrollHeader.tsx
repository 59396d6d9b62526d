/*
 * Draws the collapsing header of a booking page in three layers: the picture with its pull
 * indicators, the navigation bar, and the destination with the booking number. Small methods map
 * the one scroll position to the movement or opacity of each part, so the layers change at
 * different rates from the same input. The pull indicator is the exception: it depends on the
 * plain number `scrollYValue` and changes when a new value is passed in. The component doesn't
 * scroll anything itself; its owner has to supply both values.
 */
import { Component } from 'react';
import { ActivityIndicator, Animated, Image, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

import bottomFade from '@/assets/bookingDetails/bottomFade.png';
import topFade from '@/assets/bookingDetails/topFade.png';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { TurningStar } from '@/components/legacy/TurningStar';
import { i18n } from '@/localisation';

import { follow } from './follow';
import type { Position } from './follow';
import { geometry, HERO_HEIGHT } from './geometry';
import type { HeaderConfig } from './geometry';
import { ParallaxNavBar } from './ParallaxNavBar';

type ParallaxScrollHeaderProps = {
  /** 0 when the page isn't scrolled. */
  scrollYPosition: Position;
  navBarLabel: string;
  destination: string;
  pnr: string;
  heroImage: ImageSourcePropType;
  onPress: () => void;
  lastUpdatedTime?: string;
  /** The offset reported by the scroll view. */
  scrollYValue?: number;
  /**
   * Leaves out the spinner but keeps the time of the last update.
   */
  isPastBooking?: boolean;
  headerConfig: HeaderConfig;
};

/**
 * How far the header moves up in all. What remains of the picture at the end is a strip of
 * `collapsedHeight`.
 */
const travel = HERO_HEIGHT - geometry.collapsedHeight;

/** How far an iPhone's page has to be pulled to show that it refreshes. */
const PULLED_AT = -400;

export class ParallaxScrollHeader extends Component<ParallaxScrollHeaderProps> {
  /**
   * Binds the imported `follow` to this header's scroll position. The points are in rising order,
   * and the callers below give one output for each.
   */
  private follow = <Output extends string | number>(points: number[], outputs: Output[]) =>
    follow(this.props.scrollYPosition, points, outputs);

  /**
   * The move is spread over the whole picture height, which is longer than the move itself, so the
   * header travels more slowly than the page.
   */
  headerTranslate = () => this.follow([0, HERO_HEIGHT], [0, -travel]);
  /**
   * Stays opaque for the first half of the travel and then dims to 0.2, not to 0, so the collapsed
   * strip still shows some of the picture.
   */
  imageBackgroundOpacity = () => this.follow([0, travel / 2, travel], [1, 1, 0.2]);
  /**
   * Moves the picture down inside the header while the header moves up. The two partly cancel out,
   * which makes the picture lag behind its frame.
   */
  imageBackgroundTranslate = () => this.follow([0, travel], [0, 100]);
  bottomFadeTranslate = () => this.follow([0, 310], [0, -travel / 2]);
  /**
   * Fully visible at rest and faded out in both directions: when the page is pulled down by
   * `collapsedHeight` and when it is scrolled by a third of the picture.
   */
  viewOpacityHeader = () => this.follow([-geometry.collapsedHeight, 0, HERO_HEIGHT / 3], [0, 1, 0]);
  /**
   * Rises from 0 at `pullStart` to 1 at 130 points of pull. It serves as the star's opacity and as
   * its progress, so the star turns while it appears.
   */
  viewSpeedPullAnim = () => this.follow([-130, this.getHeaderFullOpacityPosition()], [1, 0]);
  /**
   * Declared after the field that calls it, which works because that call happens during render,
   * when all fields have been set.
   */
  getHeaderFullOpacityPosition = () => geometry.pullStart;

  private renderPullIndicator() {
    const { scrollYValue = 0, isPastBooking = false, lastUpdatedTime } = this.props;
    // Strictly below the limit: -401 shows the indicator, -400 doesn't. Without a reported offset
    // the value is 0 and it stays hidden. It is hidden by opacity and the spinner is halted, so
    // the elements stay mounted.
    const isPulled = scrollYValue < PULLED_AT;
    return (
      <View testID="pullIndicator" style={[styles.pull, { opacity: isPulled ? 1 : 0 }]}>
        {!isPastBooking && (
          <ActivityIndicator aria-hidden size="small" color="#FFFFFF" animating={isPulled} />
        )}
        {lastUpdatedTime && (
          <LegacyCorvantaText style={styles.lastUpdated}>
            {`${i18n.t('yourBookings.label.lastUpdated')} ${lastUpdatedTime}`}
          </LegacyCorvantaText>
        )}
      </View>
    );
  }

  /**
   * Order matters here, as later siblings cover earlier ones: the fades come last and so lie over
   * the picture, the pull indicator and the star. All of them sit in the view that dims and shifts
   * the picture, and share its opacity and movement.
   */
  private renderPicture() {
    return (
      <Animated.View
        style={[styles.header, { transform: [{ translateY: this.headerTranslate() }] }]}
      >
        <Animated.View
          testID="bookingHeaderImage"
          style={{
            opacity: this.imageBackgroundOpacity(),
            transform: [{ translateY: this.imageBackgroundTranslate() }],
          }}
        >
          <Image source={this.props.heroImage} resizeMode="cover" style={styles.picture} />
          {this.renderPullIndicator()}
          <Animated.View style={[styles.pull, { opacity: this.viewSpeedPullAnim() }]}>
            <TurningStar progress={this.viewSpeedPullAnim()} size={20} />
          </Animated.View>
          <Image source={topFade} resizeMode="cover" style={[styles.fade, styles.topFade]} />
          <Animated.Image
            source={bottomFade}
            resizeMode="cover"
            style={[
              styles.fade,
              styles.bottomFade,
              { transform: [{ translateY: this.bottomFadeTranslate() }] },
            ]}
          />
        </Animated.View>
      </Animated.View>
    );
  }

  /**
   * Kept outside the picture's view, so that it fades at its own pace and isn't moved or cut off
   * with the picture. It begins at the bar's lower edge. With `box-none` the block itself takes no
   * touches, while the booking number in it can still be selected.
   */
  private renderTitle() {
    const { destination, pnr, headerConfig } = this.props;
    return (
      <Animated.View
        pointerEvents="box-none"
        style={[
          styles.title,
          { top: headerConfig.navigationBar.minHeight, opacity: this.viewOpacityHeader() },
        ]}
      >
        <LegacyCorvantaText
          testID="bookingHeaderDestination"
          fontType="medium"
          style={styles.destination}
        >
          {destination}
        </LegacyCorvantaText>
        <View testID="bookingHeaderPNR" style={styles.pill}>
          <LegacyCorvantaText fontType="medium" style={styles.pillText}>
            {`${i18n.t('common.label.booking')} `}
          </LegacyCorvantaText>
          <LegacyCorvantaText
            testID="bookingHeaderPNRNumber"
            fontType="medium"
            selectable
            style={styles.pillText}
          >
            {pnr.toUpperCase()}
          </LegacyCorvantaText>
        </View>
      </Animated.View>
    );
  }

  /**
   * A fragment adds no view of its own, so the absolute parts are placed against whatever view the
   * owner renders this in.
   */
  override render() {
    const { scrollYPosition, navBarLabel, onPress, headerConfig } = this.props;
    return (
      <>
        {this.renderPicture()}
        <ParallaxNavBar
          scrollYPosition={scrollYPosition}
          label={navBarLabel}
          onPress={onPress}
          headerConfig={headerConfig}
        />
        {this.renderTitle()}
      </>
    );
  }
}

/**
 * The header clips its content. Without that the picture, which is just as high and shifts down by
 * up to 100, would stick out below it.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HERO_HEIGHT,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: HERO_HEIGHT },
  pull: { position: 'absolute', top: 50, left: 0, right: 0, alignItems: 'center' },
  lastUpdated: { marginTop: 5, fontSize: 14, color: '#FFFFFF' },
  fade: { position: 'absolute', left: 0, width: '100%' },
  topFade: { top: 0, height: 120 },
  bottomFade: { bottom: 0, height: 60 },
  title: { zIndex: 2, alignItems: 'center' },
  destination: {
    fontSize: 30,
    color: '#FFFFFF',
    textShadowColor: 'rgba(0, 0, 0, 0.3)',
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 2,
  },
  pill: {
    flexDirection: 'row',
    marginTop: 10,
    padding: 8,
    borderRadius: 4,
    backgroundColor: 'rgba(25, 25, 25, 0.52)',
  },
  pillText: { fontSize: 16, color: '#FFFFFF' },
});
