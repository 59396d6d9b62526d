/*
 * Draws the More tab: a menu whose rows depend on the traveller, under a header that reads the
 * account from the store itself. The market and the logout function come in from WithTabBar, the
 * account from the store and one switch from the feature flags. More turns them into rows through
 * getMenuRows and hands these to Menu, so the rules about who sees what stay out of the drawing
 * code.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { MORE_SCREEN, useTrackScreenView } from '@/analytics';
import { Menu } from '@/components/shared/Menu';
import { Colours } from '@/components/shared/tokens';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { getTabConfig } from '@/core/navigation/tabs';
import { useNavigation } from '@/core/navigation/useNavigation';
import { WithTabBar } from '@/core/screens/WithTabBar';
import type { WithTabBarProps } from '@/core/screens/WithTabBar';
import { LaunchDarklyFeatureFlagKeysEnum, useLaunchDarkly } from '@/core/services/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { isMember } from '@/screens/loyalty/rules/isMember';

import { MoreHeader } from './components/MoreHeader';
import { getMenuRows } from './getMenuRows';

const { CoreBlue, CoreNavy } = Colours.Core;

const More = ({ locale, logoutUser }: WithTabBarProps) => {
  useTrackScreenView(MORE_SCREEN);
  const { push } = useNavigation();
  // Having an account is what counts as signed in here, both for the rows and for the background
  // colour.
  const account = useAppSelector(state => state.user.account);
  const { data: hasLowestFareFinder } = useLaunchDarkly(
    LaunchDarklyFeatureFlagKeysEnum.ShowLowestFareFinder,
  );

  // Points and tier can change outside the app.
  useEffect(() => void refetchCustomer(), []);

  const rows = getMenuRows(
    {
      market: locale,
      isSignedIn: Boolean(account),
      isMember: isMember(account?.profile?.loyalty),
      hasLowestFareFinder,
    },
    { push, logoutUser },
  );
  // The bottom edge isn't listed, so the safe area adds no space there.
  return (
    <SafeAreaView
      edges={['top', 'left', 'right']}
      style={[styles.page, { backgroundColor: account ? CoreNavy : CoreBlue }]}
    >
      <Menu
        // Starts again at the top after signing in or out.
        key={account?.id}
        theme="dark"
        data={rows}
        header={<MoreHeader />}
      />
    </SafeAreaView>
  );
};

export const MoreScreen: ScreenComponent<'MoreScreen'> = WithTabBar(More);

// A function, so the tab's settings are looked up when the options are asked for and not while the
// module loads.
MoreScreen.options = () => ({
  topBar: { visible: false },
  bottomTab: getTabConfig().more,
  layout: { background: CoreNavy },
});

const styles = StyleSheet.create({ page: { flex: 1 } });
