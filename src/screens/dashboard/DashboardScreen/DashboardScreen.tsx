import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HOME_SCREEN, useDashboardTrackScreenView } from '@/analytics';
import { useAirshipDeeplinks } from '@/analytics/push';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { spaceTokens } from '@/components/shared/tokens';
import { popToRoot } from '@/core/navigation/navigator';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { getTabConfig } from '@/core/navigation/tabs';
import { useAccountChanged } from '@/core/services/useAccountChanged';
import { useAppSelector } from '@/core/store/hooks';
import { getLatestBooking } from '@/data/bookings/selectors';
import { i18n } from '@/localisation';

export const DashboardScreen = ({ componentId }: { componentId: string }) => {
  const latestBooking = useAppSelector(state => getLatestBooking(state));
  useDashboardTrackScreenView(HOME_SCREEN, latestBooking);
  useAirshipDeeplinks(componentId);
  // Closes the sign-in screen, and what belongs to whoever has signed out.
  useAccountChanged(useCallback(() => void popToRoot(componentId), [componentId]));

  return (
    <SafeAreaView style={styles.page}>
      <CorvantaText role="heading" variant="FunctionalHeadingM">
        {i18n.t('common.tabs.home')}
      </CorvantaText>
    </SafeAreaView>
  );
};

DashboardScreen.options = (): ScreenOptions => ({
  topBar: { visible: false, drawBehind: true },
  bottomTab: getTabConfig().dashboard,
});

const styles = StyleSheet.create({
  page: { flex: 1, padding: spaceTokens.m },
});
