/*
 * Shows the club's hub to members and an invitation to everyone else, going by the loyalty data in
 * the store. Each time the screen appears it asks for the customer again, and the new points reach
 * the page through the store. `Hub` then hands the same loyalty data and flag to the header and
 * the menu, so the two agree.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CLUB_REWARDS_SCREEN, useTrackScreenView } from '@/analytics';
import { Menu } from '@/components/shared/Menu';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useDidAppear } from '@/core/navigation/visibility';
import { LaunchDarklyFeatureFlagKeysEnum, useLaunchDarkly } from '@/core/services/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import type { Loyalty } from '@/data/customer/state';
import { i18n } from '@/localisation';
import { ClubInvitation } from '@/screens/loyalty/components/ClubInvitation';
import { UpgradeSeat } from '@/screens/loyalty/components/UpgradeSeat';
import { isMember } from '@/screens/loyalty/rules/isMember';

import { HubHeader } from './components/HubHeader';
import { useHubRows } from './useHubRows';

/** The members' home of the club, from which points are earned, shared and spent. */
export const ClubCorvantaScreen: ScreenComponent<'ClubCorvantaScreen'> = () => {
  useTrackScreenView(CLUB_REWARDS_SCREEN);
  // The screens above this one change the points.
  useDidAppear(() => void refetchCustomer());
  const loyalty = useAppSelector(state => state.user.account?.profile?.loyalty);
  // Guests have no loyalty data, and customers outside the club fail `isMember`; both see the
  // invitation.
  return loyalty && isMember(loyalty) ? <Hub loyalty={loyalty} /> : <ClubInvitation />;
};

ClubCorvantaScreen.options = () => ({
  topBar: { title: { text: i18n.t('more.label.clubCorvanta') } },
});

/**
 * Rendered only for members, so `loyalty` is never missing here.
 */
function Hub({ loyalty }: { loyalty: Loyalty }) {
  const { data: hasOnlyRewardPoints } = useLaunchDarkly(
    LaunchDarklyFeatureFlagKeysEnum.UseICLPLoyaltySystem,
  );
  // Kept here because the link that opens the explanation is in the header, while the explanation
  // itself lies beside the menu.
  const [isUpgradeShown, setIsUpgradeShown] = useState(false);
  const rows = useHubRows({ tierCode: loyalty.tier?.tierCode, hasOnlyRewardPoints });
  return (
    <View style={styles.page}>
      <Menu
        theme="light"
        data={rows}
        header={
          <HubHeader
            loyalty={loyalty}
            hasOnlyRewardPoints={hasOnlyRewardPoints}
            explainUpgrade={() => setIsUpgradeShown(true)}
          />
        }
      />
      <UpgradeSeat isVisible={isUpgradeShown} onClose={() => setIsUpgradeShown(false)} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
