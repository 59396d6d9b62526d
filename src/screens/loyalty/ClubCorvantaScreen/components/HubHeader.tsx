/*
 * Builds the top of the hub: the cards with the points and, unless there are only reward points,
 * the member's tier with a link suggested by the balance. The suggestion is a translation key that
 * gives both the link's text and its target, so the two can't drift apart.
 */
import { BookingMagnetScreen, SpendRewardPointsScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import type { Loyalty } from '@/data/customer/state';
import { i18n } from '@/localisation';
import { ClubCorvantaText } from '@/screens/loyalty/components/ClubCorvantaText';
import { LoyaltyHeader } from '@/screens/loyalty/components/LoyaltyHeader';
import { usePointCards } from '@/screens/loyalty/hooks/usePointCards';
import { getStatusPointsHeader } from '@/screens/loyalty/rules/pointsCopy';

type HubHeaderProps = {
  loyalty: Loyalty;
  hasOnlyRewardPoints: boolean;
  explainUpgrade: () => void;
};

export function HubHeader({ loyalty, hasOnlyRewardPoints, explainUpgrade }: HubHeaderProps) {
  const { push } = useNavigation();
  const tierCode = loyalty.tier?.tierCode;
  // A missing balance counts as 0.
  const rewardPoints = loyalty.rewardPoints ?? 0;
  const pointCards = usePointCards({
    tierCode,
    reward: rewardPoints,
    status: loyalty.statusPoints,
    hasOnlyRewardPoints,
  });
  // Stands after the hooks, which have to run on every render.
  if (hasOnlyRewardPoints) return <LoyaltyHeader pointsContent={pointCards} />;

  // By the tests, 400 points lead to booking, 600 to the upgrade and 601 to spending.
  const suggestion = getStatusPointsHeader(rewardPoints);
  const followSuggestion = () => {
    if (suggestion === 'statusPoints.header.upgradeNow') explainUpgrade();
    else if (suggestion === 'statusPoints.header.bookJourney')
      void push({ name: SpendRewardPointsScreen });
    else void push({ name: BookingMagnetScreen });
  };
  return (
    <LoyaltyHeader
      pointsContent={pointCards}
      headerContent={{
        text: <ClubCorvantaText tierCode={tierCode} />,
        link: { text: i18n.t(suggestion), onPressHandler: followSuggestion },
      }}
    />
  );
}
