import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import {
  ClaimMissingPointsScreen,
  ClubLevelsScreen,
  RewardPointsScreen,
} from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { LaunchDarklyFeatureFlagKeysEnum, useLaunchDarkly } from '@/core/services/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';
import { i18n } from '@/localisation';
import { LoyaltyHeader } from '@/screens/loyalty/components/LoyaltyHeader';

/** The member's balances, and where to report a missing transaction. */
export function StatementHeader() {
  const { push } = useNavigation();
  const loyalty = useAppSelector(state => state.user.account?.profile?.loyalty);
  const { data: hasOnlyRewardPoints } = useLaunchDarkly(
    LaunchDarklyFeatureFlagKeysEnum.UseICLPLoyaltySystem,
  );

  const rewardPoints = {
    heading: i18n.t('moreHeaders.rewardPoints'),
    points: loyalty?.rewardPoints,
    onPress: () => void push({ name: RewardPointsScreen }),
  };
  const statusPoints = {
    heading: i18n.t('moreHeaders.statusPoints'),
    points: loyalty?.statusPoints,
    onPress: () => {
      // The highest tier isn't one of the levels.
      if (loyalty?.tier?.tierCode !== LoyaltyTierCode.TIER5) void push({ name: ClubLevelsScreen });
    },
  };
  return (
    <>
      <LoyaltyHeader
        pointsContent={hasOnlyRewardPoints ? [rewardPoints] : [rewardPoints, statusPoints]}
      />
      <View style={styles.notes}>
        <TextWithIcon
          testId="claimPoints"
          textVariant="BodyLBold"
          colourVariant="blue"
          icon="chevronRight"
          iconPosition="right"
          onPress={() => void push({ name: ClaimMissingPointsScreen })}
        >
          {i18n.t('pointsStatement.missingTransaction')}
        </TextWithIcon>
        <CorvantaText variant="BodyM" colour={Colours.Greyscale.SteelGrey}>
          {i18n.t('pointsStatement.afterTravel')}
        </CorvantaText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  notes: { gap: spaceTokens.xs, paddingTop: spaceTokens.m, paddingHorizontal: spaceTokens.m },
});
