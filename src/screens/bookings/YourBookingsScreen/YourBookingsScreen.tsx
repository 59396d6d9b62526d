/*
 * Shows the bookings in two tabs, upcoming and past, and reports a view of whichever is selected.
 * The tab view hands each new index to the screen, which keeps it in state and derives from it the
 * path that the tracking hook sends. The tabs themselves are memoised, so a change of page renders
 * the screen again but not both lists.
 */
import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import {
  PAST_BOOKINGS_SCREEN,
  UPCOMING_BOOKINGS_SCREEN,
  useLazyTrackScreenView,
} from '@/analytics';
import { TabView } from '@/components/shared/TabView';
import { spaceTokens } from '@/components/shared/tokens';
import { isIOS } from '@/config/device';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { getTabConfig } from '@/core/navigation/tabs';
import { useIsVisible } from '@/core/navigation/visibility';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';

import { PastBookings } from './PastBookings';
import { UpcomingBookings } from './UpcomingBookings';

type PagesProps = {
  componentId: string;
  /** Redraws the pages when the market changes. Otherwise `memo` keeps them. */
  market: string;
  onPageChange: (page: number) => void;
};

/**
 * The titles are translated while this renders, so it has to run again for a new market although
 * it doesn't read that prop. `onPageChange` must keep its identity, as a state setter does, or
 * `memo` would have no effect.
 */
const Pages = memo(function Pages({ componentId, onPageChange }: PagesProps) {
  const upcoming = {
    key: 'upcoming',
    title: i18n.t('yourBookings.label.upcoming'),
    component: <UpcomingBookings componentId={componentId} />,
  };
  const past = {
    key: 'past',
    title: i18n.t('yourBookings.label.past'),
    component: <PastBookings />,
  };
  return (
    <TabView
      routes={[upcoming, past]}
      initialIndex={0}
      variant="dark"
      tabBarStyle={styles.tabBar}
      onIndexChange={onPageChange}
    />
  );
});

export const YourBookingsScreen: ScreenComponent<'YourBookingsScreen'> = ({ componentId }) => {
  const market = useAppSelector(state => state.locale.locale);
  const [page, setPage] = useState(0);
  // Index 0 is the upcoming page because it stands first in `routes`. A new order there needs a
  // change here too.
  usePageViews(page === 0 ? UPCOMING_BOOKINGS_SCREEN : PAST_BOOKINGS_SCREEN);

  return <Pages componentId={componentId} market={market} onPageChange={setPage} />;
};

// A function, so that the title is translated when the options are asked for and not when the
// module loads.
YourBookingsScreen.options = () => ({
  bottomTab: getTabConfig().yourBookings,
  topBar: { title: { text: i18n.t('common.tabs.yourbookings') } },
});

/**
 * On iPhones the first view is sent when the tab is mounted, on other phones when it first appears.
 */
function usePageViews(path: string) {
  const trackView = useLazyTrackScreenView(path);
  const isVisible = useIsVisible();
  const isFirst = useRef(true);

  useEffect(() => {
    // Read before the next line clears the flag, so it can only be true in the first run of the
    // effect.
    const isBuiltOnIPhone = isIOS && isFirst.current;
    isFirst.current = false;
    // The effect also runs when the tab is hidden again, and this check then sends nothing.
    if (isBuiltOnIPhone || isVisible) trackView();
  }, [trackView, isVisible]);
}

const styles = StyleSheet.create({ tabBar: { marginHorizontal: spaceTokens.m } });
