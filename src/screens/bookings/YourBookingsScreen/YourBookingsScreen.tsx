import { memo, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import {
  PAST_BOOKINGS_SCREEN,
  UPCOMING_BOOKINGS_SCREEN,
  useLazyTrackScreenView,
} from '@/analytics';
import { TabView } from '@/components/shared/TabView';
import { spaceTokens } from '@/components/shared/tokens';
import { isIOS } from '@/config/device';
import { mergeOptions, popToRoot } from '@/core/navigation/navigator';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { getTabConfig } from '@/core/navigation/tabs';
import { useIsVisible } from '@/core/navigation/visibility';
import { useAccountChanged } from '@/core/services/useAccountChanged';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';

import { PastBookings } from './PastBookings';
import { UpcomingBookings } from './UpcomingBookings';

const navigationOptions = (): ScreenOptions => ({
  statusBar: { drawBehind: true },
  bottomTab: getTabConfig().yourBookings,
  topBar: {
    visible: true,
    drawBehind: false,
    noBorder: true,
    title: { text: i18n.t('common.tabs.yourbookings') },
  },
});

type PagesProps = {
  componentId: string;
  /** Another market brings other texts; nothing else builds the pages anew. */
  market: string;
  onPageChange: (page: number) => void;
};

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

export function YourBookingsScreen({ componentId }: { componentId: string }) {
  const market = useAppSelector(state => state.locale.locale);
  const [page, setPage] = useState(0);
  usePageViews(page === 0 ? UPCOMING_BOOKINGS_SCREEN : PAST_BOOKINGS_SCREEN);

  useEffect(() => mergeOptions(componentId, navigationOptions()), [componentId, market]);

  // Whoever signs in or out comes back to the lists, and not to a screen of somebody else.
  useAccountChanged(useCallback(() => void popToRoot(componentId), [componentId]));

  return <Pages componentId={componentId} market={market} onPageChange={setPage} />;
}

YourBookingsScreen.options = navigationOptions;

/** An iPhone sends the first view when the tab is built, others when it is first seen. */
function usePageViews(path: string) {
  const trackView = useLazyTrackScreenView(path);
  const isVisible = useIsVisible();
  const isFirst = useRef(true);

  useEffect(() => {
    const isBuiltOnIPhone = isIOS && isFirst.current;
    isFirst.current = false;
    if (isBuiltOnIPhone || isVisible) trackView();
  }, [trackView, isVisible]);
}

const styles = StyleSheet.create({ tabBar: { marginHorizontal: spaceTokens.m } });
