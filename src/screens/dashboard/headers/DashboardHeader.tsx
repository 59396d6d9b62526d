import { memo, useEffect, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { ScrollView } from 'react-native';

import { Colours } from '@/components/shared/tokens';
import { useAppSelector } from '@/core/store/hooks';
import { ARRIVAL } from '@/data/bookings/constants';
import { getActiveLegsExcludingCancelled } from '@/data/bookings/rules';
import type { BookingRow } from '@/data/bookings/state';
import { PreTravel } from '@/screens/dashboard/trip';

import type { TravelState } from '../rules/travelState';
import { ArrivalHeader } from './ArrivalHeader';
import { DashboardStatusBar } from './DashboardStatusBar';
import { PAGE_ID } from './MovingLayer/contract';
import { PreBooking } from './PreBooking';
import type { DashboardStatusBarState, ScrollingHeaderProps } from './types';

type DashboardHeaderProps = {
  travelState: TravelState;
  latestBooking: BookingRow | null;
  /** Shown below the header, and scrolls with it. */
  children: ReactNode;
};

const HIDDEN_BAND: DashboardStatusBarState = {
  show: false,
  colour: 'transparent',
  barStyle: 'light-content',
};

type ChosenHeaderProps = ScrollingHeaderProps &
  Omit<DashboardHeaderProps, 'children'> & {
    /** Redraws the header when the market changes. Otherwise `memo` keeps it. */
    market: string;
  };

/** Remembered, so that it isn't drawn again when only the column below it changes. */
const ChosenHeader = memo(
  ({ travelState, latestBooking, setStatusBar, scrollY }: ChosenHeaderProps) => {
    const activeLegs = getActiveLegsExcludingCancelled(latestBooking);
    if (latestBooking && travelState.code === ARRIVAL) {
      return <ArrivalHeader {...{ travelState, latestBooking, setStatusBar, scrollY }} />;
    }
    if (latestBooking && activeLegs && travelState.code) {
      const { code } = travelState;
      return <PreTravel travelState={code} {...{ activeLegs, latestBooking, setStatusBar }} />;
    }
    return <PreBooking setStatusBar={setStatusBar} scrollY={scrollY} />;
  },
);

type PageProps = DashboardHeaderProps & Pick<ScrollingHeaderProps, 'setStatusBar'>;

/** Remembered, so that it isn't drawn again while scrolling, when the band appears. */
const Page = memo(({ travelState, latestBooking, setStatusBar, children }: PageProps) => {
  const market = useAppSelector(state => state.locale.locale);
  const [scrollY] = useState(() => new Animated.Value(0));
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
      useNativeDriver: true,
    }),
  );

  const page = useRef<ScrollView>(null);
  const reference = latestBooking?.pnr;
  const hasTrip = travelState.code !== '';
  const hasArrived = travelState.code === ARRIVAL;
  // Another trip or kind of header would appear above the visible part of the page.
  useEffect(
    () => page.current?.scrollTo({ y: 0, animated: false }),
    [reference, hasTrip, hasArrived],
  );

  // At the start of the app, the header doesn't wait for the column below it. A deferred value would
  // let the column wait for the other tabs.
  const [isHeaderShown, setIsHeaderShown] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsHeaderShown(true));
    return () => cancelAnimationFrame(frame);
  }, []);

  return (
    <Animated.ScrollView
      ref={page}
      id={PAGE_ID}
      testID="dashboardScrollview"
      bounces={false}
      overScrollMode="never"
      contentInsetAdjustmentBehavior="never"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      removeClippedSubviews
      onScroll={onScroll}
    >
      <View style={styles.header}>
        <ChosenHeader {...{ travelState, latestBooking, market, setStatusBar, scrollY }} />
      </View>
      <View style={styles.body}>{isHeaderShown && children}</View>
    </Animated.ScrollView>
  );
});

/** The scrolling page of the home tab. The state of the trip decides which header it has. */
export function DashboardHeader(page: DashboardHeaderProps) {
  const [statusBar, setStatusBar] = useState(HIDDEN_BAND);
  return (
    <>
      <Page {...page} setStatusBar={setStatusBar} />
      <DashboardStatusBar statusBar={statusBar} />
    </>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: Colours.Greyscale.White },
  body: { flexGrow: 1 },
});
