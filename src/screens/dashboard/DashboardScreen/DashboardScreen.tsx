/*
 * Draws the home tab from the latest booking in the store. The booking gives the travel state, and
 * both go to the header, which takes the widgets and buttons as its children. The same booking
 * goes to the tracking of the screen view, and the trip's refresh is shared with the handling of
 * push links.
 */
import { StyleSheet, View } from 'react-native';

import { HOME_SCREEN, useDashboardTrackScreenView } from '@/analytics';
import { useAirshipDeeplinks } from '@/analytics/push';
import { ArrowLink } from '@/components/shared/ArrowLink';
import { Button } from '@/components/shared/Button';
import { spaceTokens } from '@/components/shared/tokens';
import { FindBookingScreen, LoginScreen } from '@/core/navigation/names';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { getTabConfig, TAB_BOOK } from '@/core/navigation/tabs';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { getLatestBooking } from '@/data/bookings/selectors';
import { i18n } from '@/localisation';
import { DashboardHeader } from '@/screens/dashboard/headers/DashboardHeader';
import { getShownTravelState } from '@/screens/dashboard/rules/travelState';
import { DashboardWidgets } from '@/screens/dashboard/widgets';

import { useTripRefresh } from './useTripRefresh';

/** The home tab: the next trip or travel ideas, and below it further offers. */
export const DashboardScreen: ScreenComponent<'DashboardScreen'> = ({ componentId }) => {
  // Booking a journey changes the selected bottom tab through mergeOptions, while push opens the
  // other screens on top of this one.
  const { push, mergeOptions } = useNavigation();
  const latestBooking = useAppSelector(state => getLatestBooking(state));
  // Boolean reduces the account to a flag, so a changed account object alone doesn't redraw the
  // screen while the traveller stays signed in.
  const isSignedIn = useAppSelector(state => Boolean(state.user.account));
  const isClubSilent = useAppSelector(state => state.user.isLoyaltyServiceUnavailable);
  useDashboardTrackScreenView(HOME_SCREEN, latestBooking);
  // The hook keeps the minute in this component's state, so a new minute redraws the screen and
  // the travel state below is worked out anew, even if the booking is the same.
  const refreshTrip = useTripRefresh();
  // A push link that comes in while a refresh is running doesn't start a second refreshTrips,
  // since the refresh behind this function is the one that the tab itself uses.
  useAirshipDeeplinks(componentId, refreshTrip);
  const travelState = getShownTravelState(latestBooking);

  return (
    <View style={styles.page}>
      <DashboardHeader travelState={travelState} latestBooking={latestBooking}>
        <DashboardWidgets
          travelState={travelState}
          latestBooking={latestBooking}
          shouldShowLoyaltyUnavailableNotification={isClubSilent}
        />
        <View style={styles.buttons}>
          <Button
            text={i18n.t('dashboard.buttons.bookJourney')}
            onPressHandler={() => mergeOptions({ bottomTabs: { currentTabIndex: TAB_BOOK } })}
          />
          <Button
            variant="tertiaryBlue"
            text={i18n.t('dashboard.buttons.enterBooking')}
            onPressHandler={() => void push({ name: FindBookingScreen })}
          />
          {!isSignedIn && (
            <View style={styles.login}>
              <ArrowLink onPress={() => void push({ name: LoginScreen })}>
                {i18n.t('dashboard.buttons.login')}
              </ArrowLink>
            </View>
          )}
        </View>
      </DashboardHeader>
    </View>
  );
};

// As a function, this calls getTabConfig when the options are read and not when the module loads.
DashboardScreen.options = () => ({
  topBar: { visible: false, drawBehind: true },
  statusBar: { drawBehind: true },
  bottomTab: getTabConfig().dashboard,
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  buttons: { gap: spaceTokens.m, padding: spaceTokens.m },
  login: { alignItems: 'center', paddingVertical: spaceTokens.xs },
});
