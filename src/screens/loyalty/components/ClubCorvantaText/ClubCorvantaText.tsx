/*
 * Turns a tier code into one line of text: the code picks a tier, the tier picks its perk's
 * translation key, and the text is drawn in that tier's text colour.
 */
import { BoldI18nText } from '@/components/shared/BoldI18nText';
import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import { findTier } from '@/data/customer/tiers';
import type { ByTier } from '@/data/customer/tiers';
import type { TranslationKey } from '@/localisation';

const perks: ByTier<TranslationKey> = {
  Tier1: 'clubCorvanta.subMenu.ambrelle',
  Tier2: 'clubCorvanta.subMenu.dorance',
  Tier3: 'clubCorvanta.subMenu.velline',
  Tier4: 'clubCorvanta.subMenu.sorane',
  Tier5: 'clubCorvanta.subMenu.altura',
};

/** A perk of the member's tier, for the tier's own background. */
export function ClubCorvantaText({ tierCode }: { tierCode: string | null | undefined }) {
  const tier = findTier(tierCode);
  // With no tier found, the component renders nothing and `perks` isn't read.
  return tier && <BoldI18nText id={perks[tier]} colour={getLoyaltyColours(tier).color} />;
}
