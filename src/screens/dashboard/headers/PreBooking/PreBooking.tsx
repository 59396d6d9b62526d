import { LinearGradient } from 'expo-linear-gradient';
import { memo, useState } from 'react';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { Animated } from 'react-native';

import { Carousel } from '@/components/shared/Carousel';
import { deviceWidth } from '@/components/shared/device';
import { RewardBannerButton } from '@/components/shared/RewardBannerButton';
import { Colours, opacity } from '@/components/shared/tokens';
import { TAB_BOOK } from '@/core/navigation/tabs';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useIsVisible } from '@/core/navigation/visibility';
import { useAppDispatch } from '@/core/store/hooks';
import { setDismissedAtDiscountValue } from '@/core/store/slices/rewardBanner/slice';

import { MovingLayer } from '../MovingLayer';
import type { Ramp } from '../MovingLayer/contract';
import { StayingNav } from '../StayingNav';
import { TopFade } from '../topFade';
import type { ScrollingHeaderProps } from '../types';
import { CAROUSEL_INTERVAL, CAROUSEL_TRANSITION, PRE_BOOKING_HEADER_HEIGHT } from './constants';
import { VisiblePlace } from './PlaceName';
import { places } from './places';
import type { Place } from './places';
import { PreBookingFooter } from './PreBookingFooter';
import { getPlaceIndex } from './progress';
import { useOfferedReward } from './useOfferedReward';

/** Keeps the white name readable on every picture. */
const BOTTOM_FADE = [
  opacity(Colours.Core.CoreNavy, 1),
  opacity(Colours.Core.CoreNavy, 85),
] as const;

/** The picture scrolls more slowly than the page. */
const LAG: Ramp = {
  inputRange: [0, PRE_BOOKING_HEADER_HEIGHT],
  outputRange: [0, 0.6 * PRE_BOOKING_HEADER_HEIGHT],
};

const drawPlace = ({ item: { image } }: { item: Place }) => (
  <Image source={image} resizeMode="cover" style={styles.picture} />
);

/** Remembered, so that a new name under the pictures doesn't disturb their movement. */
const Places = memo(({ onShow }: { onShow: (index: number) => void }) => {
  const isVisible = useIsVisible();
  return (
    <Carousel
      testID={`dashboardCarousel-${isVisible ? 'play' : 'stop'}`}
      width={deviceWidth}
      height={PRE_BOOKING_HEADER_HEIGHT}
      data={places}
      renderItem={drawPlace}
      autoPlay={isVisible}
      autoPlayInterval={CAROUSEL_INTERVAL}
      scrollAnimationDuration={CAROUSEL_TRANSITION}
      onProgressChange={(_, progress) => onShow(getPlaceIndex(progress, places.length))}
    />
  );
});

/**
 * Keeps track of the visible place. The children stay as they are when it changes, except for the
 * name, so that the page is ready for the slide in time.
 */
function PlaceShow({ scrollY, children }: { scrollY: Animated.Value; children: ReactNode }) {
  const [shown, setShown] = useState(0);
  return (
    <View testID="preBooking" style={styles.header}>
      <MovingLayer scrollY={scrollY} translateY={LAG}>
        <Places onShow={setShown} />
      </MovingLayer>
      <VisiblePlace value={places[shown]}>{children}</VisiblePlace>
    </View>
  );
}

/** Travel ideas for travellers without a trip, shown one after another. */
export function PreBooking({ scrollY, setStatusBar }: ScrollingHeaderProps) {
  return (
    <PlaceShow scrollY={scrollY}>
      <TopFade />
      <LinearGradient colors={BOTTOM_FADE} style={styles.bottomFade} />
      <StayingNav scrollY={scrollY} headerHeight={PRE_BOOKING_HEADER_HEIGHT}>
        <Reward />
      </StayingNav>
      <PreBookingFooter scrollY={scrollY} setStatusBar={setStatusBar} />
    </PlaceShow>
  );
}

function Reward() {
  const { mergeOptions } = useNavigation();
  const dispatch = useAppDispatch();
  const discountValue = useOfferedReward();
  if (!discountValue) return null;

  return (
    <RewardBannerButton
      onPress={() => mergeOptions({ bottomTabs: { currentTabIndex: TAB_BOOK } })}
      onDismiss={() => dispatch(setDismissedAtDiscountValue({ discountValue }))}
    />
  );
}

const styles = StyleSheet.create({
  header: {
    height: PRE_BOOKING_HEADER_HEIGHT,
    overflow: 'hidden',
    // On white, a bright line would show between two moving pictures.
    backgroundColor: Colours.Core.CoreNavy,
  },
  bottomFade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: '62%',
    pointerEvents: 'none',
  },
  picture: { width: deviceWidth, height: PRE_BOOKING_HEADER_HEIGHT },
});
