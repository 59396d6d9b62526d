import {
  BookingMagnetScreen,
  ClubLevelsScreen,
  RewardPointsScreen,
  SpendRewardPointsScreen,
} from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import type { Loyalty } from '@/data/customer/state';
import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';
import { i18n } from '@/localisation';
import { ClubCorvantaText } from '@/screens/loyalty/components/ClubCorvantaText';
import { LoyaltyHeader } from '@/screens/loyalty/components/LoyaltyHeader';
import { getStatusPointsHeader } from '@/screens/loyalty/rules/pointsCopy';

type HubHeaderProps = {
  loyalty: Loyalty;
  hasOnlyRewardPoints: boolean;
  explainUpgrade: () => void;
};

export function HubHeader({ loyalty, hasOnlyRewardPoints, explainUpgrade }: HubHeaderProps) {
  const { push } = useNavigation();
  const tierCode = loyalty.tier?.tierCode;
  const rewardPoints = loyalty.rewardPoints ?? 0;

  const openLevels = () => {
    // The highest tier isn't one of the levels.
    if (tierCode !== LoyaltyTierCode.TIER5) void push({ name: ClubLevelsScreen });
  };
  const reward = {
    heading: i18n.t('moreHeaders.rewardPoints'),
    points: rewardPoints,
    onPress: () => void push({ name: RewardPointsScreen }),
  };
  if (hasOnlyRewardPoints) return <LoyaltyHeader pointsContent={[reward]} />;

  const suggestion = getStatusPointsHeader(rewardPoints);
  const followSuggestion = () => {
    if (suggestion === 'statusPoints.header.upgradeNow') explainUpgrade();
    else if (suggestion === 'statusPoints.header.bookJourney')
      void push({ name: SpendRewardPointsScreen });
    else void push({ name: BookingMagnetScreen });
  };
  const status = {
    heading: i18n.t('moreHeaders.statusPoints'),
    points: loyalty.statusPoints,
    onPress: openLevels,
  };
  return (
    <LoyaltyHeader
      pointsContent={[reward, status]}
      headerContent={{
        text: <ClubCorvantaText tierCode={tierCode} />,
        link: { text: i18n.t(suggestion), onPressHandler: followSuggestion },
      }}
    />
  );
}
