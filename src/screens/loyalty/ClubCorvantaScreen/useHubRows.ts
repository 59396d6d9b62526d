/*
 * Builds the rows of the hub's menu, each with an icon, a translated title and what a press does.
 * Most rows push a screen; the last one opens the digital card as a modal. The rows are made anew
 * on every render, so they follow the tier, the flag and the language.
 */
import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import type { MenuItem } from '@/components/shared/Menu';
import * as ScreenNames from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { showLoyaltyDigitalCard } from '@/core/screens/modals';
import { isHighestTier } from '@/data/customer/tiers';
import { i18n } from '@/localisation';

type Member = { tierCode: string | null | undefined; hasOnlyRewardPoints: boolean };

/** What members can do in the club, in the current language. */
export function useHubRows({ tierCode, hasOnlyRewardPoints }: Member): MenuItem[] {
  const { push } = useNavigation();
  // Kept apart from the list because it is the one row that can be missing.
  const levels: MenuItem = {
    leftIcon: 'star',
    title: i18n.t('clubCorvanta.menuItems.clubLevels'),
    onPress: () => void push({ name: ScreenNames.ClubLevelsScreen }),
  };
  // The order here is the order in the menu. There are seven rows, or six if the member has the
  // highest tier or only reward points.
  return [
    {
      leftIcon: 'points',
      title: i18n.t('clubCorvanta.menuItems.spendPoints'),
      onPress: () => void push({ name: ScreenNames.RewardPointsScreen }),
    },
    ...(!hasOnlyRewardPoints && !isHighestTier(tierCode) ? [levels] : []),
    {
      leftIcon: 'offersFilled',
      title: i18n.t('clubCorvanta.menuItems.partnerOffers'),
      onPress: () => void push({ name: ScreenNames.PartnerOffersScreen }),
    },
    {
      leftIcon: 'pointsStatementFilled',
      title: i18n.t('clubCorvanta.menuItems.pointsStatement'),
      onPress: () => void push({ name: ScreenNames.PointsStatementScreen }),
    },
    {
      leftIcon: 'claimPointsFilled',
      title: i18n.t('club.link.claimPoints'),
      onPress: () => void push({ name: ScreenNames.ClaimMissingPointsScreen }),
    },
    {
      leftIcon: 'sharePointsFilled',
      title: i18n.t('clubCorvanta.menuItems.sharePoints'),
      onPress: () => void push({ name: ScreenNames.ShareYourPointsScreen }),
    },
    {
      leftIcon: 'cardFilled',
      title: i18n.t('moreHeaders.digitalCard'),
      // The card is given the background colour of the member's tier.
      onPress: () => void showLoyaltyDigitalCard(getLoyaltyColours(tierCode).backgroundColor),
    },
  ];
}
