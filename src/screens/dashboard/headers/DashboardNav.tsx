/*
 * Draws the logo row at the top of a header, below the phone's safe area, and stacks any children
 * underneath. The avatar appears only while the store holds an account, so a guest gets the logo
 * alone. Pressing it switches to the More tab, calls popToRoot and then opens the details through
 * an in-app deep link.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Avatar } from '@/components/shared/Avatar';
import { BrandLogo } from '@/components/shared/BrandLogo';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { MoreScreen, YourDetailsScreen } from '@/core/navigation/names';
import { TAB_MORE } from '@/core/navigation/tabs';
import { useNavigation } from '@/core/navigation/useNavigation';
import {
  DEEPLINK_NAV_TYPES,
  IN_APP_DEEPLINK_URL,
  navigateToScreen,
} from '@/core/services/deepLinks';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';

const YOUR_DETAILS = `${IN_APP_DEEPLINK_URL}/${DEEPLINK_NAV_TYPES.push}/${YourDetailsScreen}`;

/** The bar at the top of every header. A customer's avatar opens their details on the More tab. */
export function DashboardNav({ children }: { children?: ReactNode }) {
  const { top } = useSafeAreaInsets();
  const { mergeOptions, popToRoot } = useNavigation();
  const account = useAppSelector(state => state.user.account);

  const openDetails = () => {
    mergeOptions({ bottomTabs: { currentTabIndex: TAB_MORE } });
    // The pop isn't awaited, so the deep link below is opened without waiting for it to finish.
    void popToRoot();
    navigateToScreen(YOUR_DETAILS, MoreScreen, {}, true);
  };

  return (
    <View style={[styles.bar, { paddingTop: top + spaceTokens.xs }]}>
      <View style={styles.row}>
        <BrandLogo colour={Colours.Greyscale.White} />
        {account && (
          <Touchable
            testID="avatarTouchable"
            aria-label={i18n.t('more.label.yourAccount')}
            onPress={openDetails}
          >
            <Avatar account={account} size="md" />
          </Touchable>
        )}
      </View>
      {children}
    </View>
  );
}

/**
 * The row is at least 44 high, with or without an avatar, so its height doesn't rest on the logo
 * alone.
 */
const styles = StyleSheet.create({
  bar: { gap: spaceTokens.s, paddingHorizontal: spaceTokens.m },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
  },
});
