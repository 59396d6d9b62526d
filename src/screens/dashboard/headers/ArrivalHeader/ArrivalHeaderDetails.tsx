/*
 * Draws the greeting block at the lower end of the arrival header, with a button that opens the
 * booking. The scroll position drives both the block, through MovingLayer, and the hook that is
 * given the status bar's setter and colours. The button first brings the lists of trips up to
 * date, then changes the tab and opens the details there.
 */
import { StyleSheet, View } from 'react-native';

import { AngledEdge } from '@/components/shared/AngledEdge';
import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Spark } from '@/components/shared/Spark';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { BookingDetailsScreen, YourBookingsScreen } from '@/core/navigation/names';
import { TAB_YOUR_BOOKINGS } from '@/core/navigation/tabs';
import { useNavigation } from '@/core/navigation/useNavigation';
import {
  DEEPLINK_NAV_TYPES,
  IN_APP_DEEPLINK_URL,
  navigateToScreen,
} from '@/core/services/deepLinks';
import { dispatch, getState } from '@/core/store/access';
import { moveUpcomingToPast } from '@/data/bookings/slice';
import { SearchType } from '@/data/bookings/state';
import type { BookingRow } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import { MovingLayer } from '../MovingLayer';
import type { ScrollingHeaderProps } from '../types';
import { growBlock, useGrownBlock } from '../useGrownBlock';
import {
  ARRIVAL_HEADER_BLOCK_HEIGHT,
  ARRIVAL_HEADER_BLOCK_WIDTH,
  ARRIVAL_HEADER_HEIGHT,
  BLOCK_MAX_SCALE,
} from './constants';

type ArrivalHeaderDetailsProps = ScrollingHeaderProps & {
  latestBooking: BookingRow;
  title: string;
  /**
   * Empty if the place has no caption, and the heading is then left out.
   */
  caption: string;
};

const { CoreNavy, SecondaryYellow } = Colours.Core;
const { White } = Colours.Greyscale;

const BOOKING_DETAILS = `${IN_APP_DEEPLINK_URL}/${DEEPLINK_NAV_TYPES.push}/${BookingDetailsScreen}`;

/**
 * These values depend on constants alone, so they are worked out once at load and shared by all
 * renders.
 */
const { grownOffset, opacity, scaleX } = growBlock({
  headerHeight: ARRIVAL_HEADER_HEIGHT,
  blockHeight: ARRIVAL_HEADER_BLOCK_HEIGHT,
  maxScale: BLOCK_MAX_SCALE,
  grownAt: 0.73,
  fades: [0.4, 0.6],
});

/** A trip isn't past while its return journey is still to come. */
const findSearchType = (pnr: string): SearchType =>
  Object.hasOwn(getState().bookingsVireo.upcoming.bookings, pnr)
    ? SearchType.UPCOMING_BOOKINGS
    : SearchType.PAST_BOOKINGS;

/** The greeting, in a block that grows into the band behind the status bar. */
export function ArrivalHeaderDetails({
  latestBooking: { pnr },
  title,
  caption,
  scrollY,
  setStatusBar,
}: ArrivalHeaderDetailsProps) {
  const { mergeOptions, popToRoot } = useNavigation();
  // Light status bar content goes with the navy that the grown block brings behind it.
  useGrownBlock({
    grownOffset,
    scrollY,
    setStatusBar,
    colour: CoreNavy,
    barStyle: 'light-content',
  });

  const viewBooking = () => {
    // Finished trips have to leave the upcoming list first, because findSearchType looks at that
    // list. Asked before the move, it would still call a trip that has just ended upcoming.
    dispatch(moveUpcomingToPast());
    mergeOptions({ bottomTabs: { currentTabIndex: TAB_YOUR_BOOKINGS } });
    // Nothing waits for the stack to close, so the link below is followed right away.
    void popToRoot();
    // With the return still to come, the pnr is a key of upcoming.bookings and the type is
    // UPCOMING_BOOKINGS. Once the move has taken the trip out of that list, the key is gone and
    // the type is PAST_BOOKINGS.
    const booking = { pnr, searchType: findSearchType(pnr) };
    navigateToScreen(BOOKING_DETAILS, YourBookingsScreen, booking, true);
  };

  // The ground and the texts are separate layers on the same scroll position: the ground gets just
  // scaleX and the texts just opacity, so the letters aren't stretched as the block widens. The
  // lower edge is the upper one turned by 180 degrees.
  return (
    <View style={styles.details}>
      <View style={styles.spark}>
        <Spark colour={SecondaryYellow} size={SPARK_SIZE} />
      </View>
      <MovingLayer scrollY={scrollY} scaleX={scaleX}>
        <AngledEdge colour={CoreNavy} height={EDGE_HEIGHT} />
        <View style={styles.ground} />
        <View style={styles.turned}>
          <AngledEdge colour={CoreNavy} height={EDGE_HEIGHT} />
        </View>
      </MovingLayer>
      <MovingLayer scrollY={scrollY} opacity={opacity} style={styles.texts}>
        <CorvantaText variant="BodyLBold" colour={White} textAlign="center">
          {title}
        </CorvantaText>
        {caption !== '' && (
          <CorvantaText
            role="heading"
            variant="BrandSemiHeadingM"
            colour={White}
            textAlign="center"
            margin={0}
          >
            {caption}
          </CorvantaText>
        )}
      </MovingLayer>
      <Button
        testId="viewBooking"
        text={i18n.t('dashboardScreen.CTA.viewBooking')}
        leftIcon="clubCardFilled"
        leftIconSize={16}
        rightIcon="chevronRight"
        rightIconSize={18}
        onPressHandler={viewBooking}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The component above can use this because it renders after the module has loaded. The height
 * counts twice in the styles, once for each edge.
 */
const EDGE_HEIGHT = 45;
const SPARK_SIZE = 32;

/**
 * The ground's extra 2 points are taken back by its two margins of -1. With a block of 200, say,
 * it is 200 - 90 + 2 = 112 high but takes up 110, so the edges and the ground still add up to 45 +
 * 110 + 45 = 200. The texts lie over the same 110 without taking up space, and the button's
 * negative margin pulls it up over the block.
 */
const styles = StyleSheet.create({
  details: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: ARRIVAL_HEADER_BLOCK_WIDTH,
    paddingBottom: spaceTokens.s,
  },
  spark: { position: 'absolute', top: -SPARK_SIZE, right: 0, transform: [{ scaleX: -1 }] },
  /** The edges overlap the block by a point, so that there is no visible gap. */
  ground: {
    height: ARRIVAL_HEADER_BLOCK_HEIGHT - 2 * EDGE_HEIGHT + 2,
    marginVertical: -1,
    backgroundColor: CoreNavy,
  },
  turned: { transform: [{ rotate: '180deg' }] },
  texts: {
    position: 'absolute',
    top: EDGE_HEIGHT,
    left: spaceTokens.m,
    right: spaceTokens.m,
    height: ARRIVAL_HEADER_BLOCK_HEIGHT - 2 * EDGE_HEIGHT,
    justifyContent: 'center',
  },
  button: { alignSelf: 'center', marginTop: -42 },
});
