/*
 * Draws a scrolling page that starts with a picture, the name of a city and a chip with the
 * booking reference, under a bar that stays in place. The scroll view writes its offset to one
 * animated value, from which this component derives the city's opacity and `NavBar` its
 * background, so scrolling sets no React state. A press on the chip goes to `useCopyNotice`, whose
 * progress is handed to the bar, where the notice appears over the title.
 */
import { useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, Image, ScrollView, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import bottomFade from '@/assets/bookingDetails/bottomFade.png';
import topFade from '@/assets/bookingDetails/topFade.png';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens, textOnPicture } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';

import { BookingChip } from './BookingChip';
import { HERO_IMAGE_HEIGHT } from './constants';
import { NavBar } from './NavBar';
import { useCopyNotice } from './useCopyNotice';

export type HeroImageWithNavBarProps = {
  heroImage: ImageSourcePropType;
  city: string;
  /** The booking reference, copied when pressed. */
  reference: string;
  title: string;
  /** Called by the back button. */
  onPress: () => void;
  children?: ReactNode;
};

/**
 * The page draws under the status bar, so the safe area is handled by hand: the bar adds the top
 * inset and the wrapper of `children` the bottom one.
 */
export function HeroImageWithNavBar({
  heroImage,
  city,
  reference,
  title,
  onPress,
  children,
}: HeroImageWithNavBarProps) {
  // Created once and kept for the life of the page. A new value on a later render would start at 0
  // again, whatever the real scroll position.
  const [scroll] = useState(() => new Animated.Value(0));
  const { bottom } = useSafeAreaInsets();
  // The bar gets the progress only while `isShown` is true, so the notice is mounted by a
  // successful copy and unmounted when its animation has finished.
  const notice = useCopyNotice();
  // Gone once the top bar is half visible, or else a short page could end with the city behind it.
  const cityOpacity = scroll.interpolate({
    inputRange: [HERO_IMAGE_HEIGHT / 3, (HERO_IMAGE_HEIGHT * 5) / 12],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });

  // The bar lies outside the scroll view, so it doesn't move with the page. A plain `ScrollView`
  // needs a function as `onScroll`, which `Animated.event` returns only without the native driver.
  // The result of `notice.copy` can be dropped, because a failed copy is caught and logged in
  // there.
  return (
    <View style={styles.page}>
      <NavBar
        title={title}
        onPress={onPress}
        scroll={scroll}
        noticeProgress={notice.isShown ? notice.progress : undefined}
      />
      <ScrollView
        testID="bookingDetails-scrollView"
        bounces={false}
        overScrollMode="never"
        contentInsetAdjustmentBehavior="never"
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scroll } } }], {
          useNativeDriver: false,
        })}
      >
        <View style={styles.hero}>
          <Image source={heroImage} style={styles.image} />
          <Image source={topFade} resizeMode="stretch" style={[styles.fade, styles.topFade]} />
          <Image
            source={bottomFade}
            resizeMode="stretch"
            style={[styles.fade, styles.bottomFade]}
          />
          <View style={styles.texts}>
            <Animated.View testID="hero-city" style={{ opacity: cityOpacity }}>
              <CorvantaText
                variant="BrandSemiHeadingM"
                colour={Colours.Greyscale.White}
                textAlign="center"
                style={textOnPicture}
              >
                {city}
              </CorvantaText>
            </Animated.View>
            <Touchable testID="copyToClipboard" onPress={() => void notice.copy(reference)}>
              <BookingChip reference={reference} />
            </Touchable>
          </View>
        </View>
        <View testID="children" style={{ paddingBottom: bottom }}>
          {children}
        </View>
      </ScrollView>
    </View>
  );
}

/** Half the height of the chip, which overlaps the picture's lower edge. */
const CHIP_OVERHANG = 20;

/**
 * `texts` is anchored to its lower edge, 20 below the picture, so a city name that wraps grows
 * upwards and the chip stays where it is.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  hero: {
    // Lies above the content, so that the lower half of the chip can be pressed too.
    zIndex: 1,
    height: HERO_IMAGE_HEIGHT,
    // Keeps the white name of the city readable until the picture has loaded.
    backgroundColor: Colours.Core.CoreNavy,
  },
  image: { width: '100%', height: '100%', resizeMode: 'cover' },
  fade: { position: 'absolute', width: '100%' },
  topFade: { top: 0, height: 120 },
  bottomFade: { bottom: 0, height: 60 },
  texts: {
    position: 'absolute',
    bottom: -CHIP_OVERHANG,
    width: '100%',
    alignItems: 'center',
    gap: spaceTokens.s,
    paddingHorizontal: spaceTokens.m,
  },
});
