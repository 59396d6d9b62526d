import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';
import type { TranslationKey } from '@/localisation';

type ClubCardTier = Readonly<{
  /** The status points needed for the tier. */
  statusPoints: number;
  benefits: readonly TranslationKey[];
  /** Extra reward points, in percent. */
  bonusPoints?: number;
  /** The footnote to a benefit with an asterisk. */
  asterikText?: TranslationKey;
}>;

const { TIER1, TIER2, TIER3, TIER4 } = LoyaltyTierCode;

/** The highest tier can't be earned with points, so it has no entry. */
export const clubCardTiers: Readonly<Partial<Record<LoyaltyTierCode, ClubCardTier>>> = {
  [TIER1]: {
    statusPoints: 0,
    benefits: [
      'clubCard.benefits.rewardJourneys',
      'clubCard.benefits.discounts',
      'clubCard.benefits.freeUpgrades',
    ],
  },
  [TIER2]: {
    statusPoints: 500,
    benefits: ['clubCard.benefits.welcomeLounges', 'clubCard.benefits.nextpreviousTrainAccess'],
    bonusPoints: 25,
    asterikText: 'clubCard.label.asterikText',
  },
  [TIER3]: {
    statusPoints: 2900,
    benefits: [
      'clubCard.benefits.businessOrbelleLounges',
      'clubCard.benefits.railteamLounges',
      'clubCard.benefits.fasttrackTravelGates',
    ],
    bonusPoints: 50,
  },
  [TIER4]: {
    statusPoints: 5000,
    benefits: [
      'clubCard.benefits.anytimeDayTravel',
      'clubCard.benefits.companionVoucher',
      'clubCard.benefits.exclusiveEvents',
    ],
    bonusPoints: 75,
    asterikText: 'clubCard.label.asterikText',
  },
};
