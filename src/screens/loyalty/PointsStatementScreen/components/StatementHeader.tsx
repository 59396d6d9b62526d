/*
 * Forms the top of the statement list: the member's balances, a link for reporting a missing
 * transaction and a note. The balances come from the customer in the store and not from the
 * statement, so they can be drawn while the transactions are still loading. A hook turns them into
 * cards, with a feature flag deciding about the kinds of points, and the shared loyalty header
 * draws the result.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { ClaimMissingPointsScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { LaunchDarklyFeatureFlagKeysEnum, useLaunchDarkly } from '@/core/services/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';
import { LoyaltyHeader } from '@/screens/loyalty/components/LoyaltyHeader';
import { usePointCards } from '@/screens/loyalty/hooks/usePointCards';

/** The member's balances, and where to report a missing transaction. */
export function StatementHeader() {
  const { push } = useNavigation();
  // Each step may be missing, for instance without an account. The values below are then
  // undefined, and it is up to the hook to deal with that.
  const loyalty = useAppSelector(state => state.user.account?.profile?.loyalty);
  const { data: hasOnlyRewardPoints } = useLaunchDarkly(
    LaunchDarklyFeatureFlagKeysEnum.UseICLPLoyaltySystem,
  );
  // The hook is called at every drawing, whether or not there are balances, as React needs its
  // hooks in a fixed order.
  const pointCards = usePointCards({
    tierCode: loyalty?.tier?.tierCode,
    reward: loyalty?.rewardPoints,
    status: loyalty?.statusPoints,
    hasOnlyRewardPoints,
  });
  return (
    <>
      <LoyaltyHeader pointsContent={pointCards} />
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
